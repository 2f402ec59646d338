/** The answer of `GET /config`. Keys that are missing here keep the app's own defaults. */
export const seedSettings = (): Record<string, unknown> => ({
  disable_guest_function: false,
  allow_doc_deletion: true,
  first_login_accept_agb: true,
  support_email: 'hilfe@example.org',
});
