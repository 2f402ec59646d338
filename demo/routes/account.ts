import { envelope, refuse } from '../server/answers';
import { open } from '../server/router';
import { startSession } from '../server/session';

export const accountRoutes = [
  open.post('/login', ({ data, sent }) => {
    const { email = '', password } = sent<{ email: string; password: string }>();
    const member = data.members.all.find((each) => each.email.toLowerCase() === email.trim().toLowerCase());
    if (!member || member.password !== password) return refuse(400, 'E-Mail-Adresse oder Passwort stimmen nicht.');
    return envelope({ Token: startSession(member), Data: member });
  }),
];
