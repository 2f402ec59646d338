// messages / owner / partner / message: a member's own branch, in which the partner leaves messages.

export const mayRead = (uid: string | undefined, [root, owner]: string[]) =>
  uid !== undefined && root === 'messages' && owner === uid;

export const mayWrite = (uid: string | undefined, [root, owner, partner]: string[]) =>
  uid !== undefined && root === 'messages' && (owner === uid || partner === uid);
