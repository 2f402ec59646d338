/**
 * Checks which search tabs an edition offers, and in which order. Each row loads searchTabs with
 * its own environment, drops the tabs whose offered() says no and compares the names that are left
 * as one string.
 */
const withUnits = 'Global Name Korporation Function Stadt PostCode Land';
const withoutUnits = 'Global Name Stadt PostCode Land';

test.each([
  ['plemora', {}, `${withUnits} Branche Firma Beruf Interessen Studium University`],
  ['plemora', { WITH_WORK: 'false', WITH_EDUCATION: 'false' }, `${withUnits} Interessen`],
  ['zaku', {}, `${withUnits} Branche Activity Firma Beruf Interessen Studium University`],
  ['wuy', {}, `${withUnits} Firma Beruf Interessen Studium University`],
  ['iwz', {}, `${withUnits} Beruf Interessen Studium University`],
  ['marovintel', {}, `${withoutUnits} Beruf Interessen Studium`],
  ['qeo', { WITH_EDUCATION: 'false' }, `${withoutUnits} Branche Firma Beruf Interessen`],
])('edition %s with %j searches by %s', (APP_NAME, changes, names) => {
  // The edition is read once, while the module loads, so each row needs a fresh copy. The mocks
  // have to be in place before it is required.
  jest.isolateModules(() => {
    jest.doMock('@/platform/environment', () => ({ environment: { APP_INFO: '{}', APP_NAME, ...changes } }));
    jest.doMock('@/ui/frame/stackOf', () => ({ stackOf: () => null }));
    const { searchTabs } = jest.requireActual<typeof import('./searchTabs')>('./searchTabs');
    // A tab without offered counts as offered.
    const offered = Object.entries(searchTabs).filter(([, tab]) => !('offered' in tab) || tab.offered());
    expect(offered.map(([name]) => name.replace(/Tab$|Stack$/, '')).join(' ')).toBe(names);
  });
});
