const berlin = { _id: 'b', zorvelname: 'Berlin' };
const essen = { _id: 'e', zorvelname: 'Essen' };
const chosen = [{ _id: 'e', name: 'Essen' }];
const byCode = { withCode: true, invitationCode: 'DEMO ' }; // copied from a mail

const always = {
  name: '', lastname: '', email: '', emailRepeat: '', password: '', mobilfunknummer: '', beruf: '', street: '', postcode: '', wohnort: '',
  country: 'Deutschland', isGuest: false, language: 'GER',
};

test.each([
  ['with a code', 'plemora', byCode, { invitationCode: 'DEMO' }],
  ['with a code where there is one unit', 'qeo', byCode, { invitationCode: 'DEMO' }],
  ['with a choice of units', 'plemora', { offered: [berlin, essen], zorv: chosen }, { zorv: [essen] }],
  ['with one unit on offer', 'plemora', { offered: [berlin] }, { zorv: [berlin] }],
  ['with none on offer', 'plemora', {}, { zorv: [] }],
  ['where there is one unit', 'qeo', { offered: [berlin, essen], zorv: chosen }, { zorv: [expect.objectContaining({ zorvelname: 'Oprelit Vaskun Tembrio' })] }],
  ['with a number that is checked', 'plemora', { checksMemberId: true, memberId: '17' }, { zorv: [], memberId: '17' }],
  ['with a number that nobody checks', 'plemora', { memberId: '17' }, { zorv: [] }],
  ['with a birthday', 'plemora', { birthday: new Date(1990, 4, 17) }, { zorv: [], birthday: '1990-05-17T12:00:00.000Z' }],
])('who registers %s (%s) is told like this', (_case, APP_NAME, given, told) => {
  jest.isolateModules(() => {
    jest.doMock('@/platform/environment', () => ({ environment: { APP_NAME } }));
    const { emptyForm, signUpData } = jest.requireActual<typeof import('./signUpData')>('./signUpData');
    const { withCode = false, checksMemberId = false, offered = [], ...values }: Partial<Parameters<typeof signUpData>[1] & typeof emptyForm> = given;
    const data = signUpData({ ...emptyForm, privacyPolicy: true, ...values }, { withCode, isGuest: false, offered, checksMemberId, language: 'GER' });
    expect(data).toEqual({ ...always, ...told });
  });
});
