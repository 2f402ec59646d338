/** Either name may be missing. */
export const fullName = ({ name, lastname }: { name?: string; lastname?: string }) => [name, lastname].filter(Boolean).join(' ');
