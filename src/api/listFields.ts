/** What is a list in whichever answer it stands. Names that elsewhere mean a text or a switch, like `post` and `comments`, can't be here. */
export const listFields: ReadonlySet<string> = new Set(
  [
    'data list liked_users questions survey options voters images videos documents previewImages',
    'members organizers parts waitList acceptedGuests invitedKreises invitedMails byweekday admins functionSet functions',
    'zorv additionalBeruf education interessen socialMedia unverifiedFields kreiseAdmin contact_list muteList',
    'sent_contact_request pending_contact_request mentoringRegions topics departments',
    'incomingRequests outgoingRequests mentees mentors myClubs folders files',
  ].flatMap((names) => names.split(' ')),
);
