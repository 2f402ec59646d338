/** Fields that are lists in every answer. Names that are a text or a switch elsewhere, such as `post` and `comments`, can't be among them. */
export const listFields: ReadonlySet<string> = new Set(
  [
    'data list liked_users questions survey options voters images videos documents previewImages',
    'members organizers parts waitList acceptedGuests invitedKreises invitedMails byweekday admins functionSet functions',
    'zorv additionalBeruf education interessen socialMedia unverifiedFields kreiseAdmin contact_list muteList',
    'sent_contact_request pending_contact_request mentoringRegions topics departments',
    'incomingRequests outgoingRequests mentees mentors myClubs folders files',
  ].flatMap((names) => names.split(' ')),
);
