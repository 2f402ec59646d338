/*
 * Describes one language's user-interface texts in two shapes: DictionaryTexts is what a language
 * supplies, LanguageDictionary is what screens may read. A BuildTexts function takes the
 * ServerWords and returns the first shape. Complete then leaves out each optional entry at every
 * depth, and LanguageDictionary extends the result with the language's keys, the industry names
 * and the recurrence texts. All of this is checked by the compiler alone: the types and their
 * imports are erased, so nothing here removes a text from an object at run time.
 */
import type { Industry } from './industries/Industry';
import type { LanguageCode, languageCodes } from './LanguageCode';
import type { RecurrenceTexts } from './recurrence/RecurrenceTexts';

/** Leaves out the entries that some languages lack. */
type Complete<Texts> = {
  /**
   * The key filter comes first: an optional entry has undefined in its type, so its name maps to
   * never and disappears, be it one text or a whole section. This needs strictNullChecks; without
   * it undefined also extends string and every key would vanish. What remains is kept if it is a
   * string or a function returning one, and is otherwise filtered in turn as a section. The
   * never[] parameters let functions with parameters of their own match, such as (count: number)
   * => string; unknown[] would refuse them under strictFunctionTypes.
   */
  [Key in keyof Texts as undefined extends Texts[Key] ? never : Key]: Texts[Key] extends string | ((...values: never[]) => string)
    ? Texts[Key]
    : Complete<Texts[Key]>;
};

/** The texts as screens read them. An entry that a screen begins to read loses its `?` below. */
export interface LanguageDictionary extends Complete<DictionaryTexts> {
  /**
   * The fields declared here are not part of DictionaryTexts, so the result of a BuildTexts call
   * doesn't satisfy this interface until they are added. key and key2 are typed independently:
   * key2 accepts the code of any language, so matching the two is up to whoever assembles the
   * dictionary.
   */
  key: LanguageCode;
  /** ISO 639-1 */
  key2: (typeof languageCodes)[LanguageCode];
  /**
   * Required in full and not passed through Complete. Where Industry is a union of names, Record
   * asks for a string under each of them, so a new industry stops a dictionary from compiling
   * until it has a name for it.
   */
  dataSource: { industry: Record<Industry, string> };
  /**
   * Taken over as RecurrenceTexts declares it. Complete isn't applied, so an optional entry in
   * that type would stay visible here, with undefined in its type, instead of disappearing.
   */
  rrEventLabels: RecurrenceTexts;
}

/** Words that the server sets, the same in every language. */
export interface ServerWords {
  /**
   * Guests come with a singular and a plural, members with the singular alone. A text that needs
   * several members has to form that plural itself or be worded round it.
   */
  guest_naming_singular: string;
  guest_naming_plural: string;
  member_naming_singular: string;
  /**
   * The one number among these words. A builder has to turn it into text, for example in a
   * template literal, because a number doesn't fit an entry of type string.
   */
  maximal_membership_count: number;
  support_email: string;
  support_phone: string;
}

/**
 * A language is a function, not a fixed object, so that the server's words can go into its texts.
 * A plain string takes them up at the moment of the call; if the words change, the builder must
 * run again, and texts from an earlier call keep the old ones. Returning DictionaryTexts and not
 * LanguageDictionary is what lets a language leave out optional entries without an error.
 */
export type BuildTexts = (words: ServerWords) => DictionaryTexts;

/**
 * The names of sections and keys are fixed, even misspelt ones. Screens can't read optional entries, which some languages lack. Blanks at
 * the ends of a text belong to it, since screens join such pieces.
 */
export interface DictionaryTexts {
  editProfile: {
    updated: string;
    validateFieldsViaEmail: string;
    /**
     * Entries with parameters receive their value when a screen calls them, whereas ServerWords
     * are given once to the builder. The language decides where in the sentence the value stands,
     * so word order can differ between languages without a change to the screen.
     */
    newValue: (value: string) => string;
    resendLong: string;
    /**
     * An example of what Complete does: this entry falls away, which leaves seven of the eight in
     * editProfile for screens. Taking off the question mark brings it back, and each object typed
     * as DictionaryTexts that lacks resendEmail then fails to compile until it gets the text.
     */
    resendEmail?: string;
    validationPending: string;
    resend: string;
    resendDone: string;
  };
  appInfoScreen: {
    infoSection: string;
    hasUpdate: string;
    noUpdate: string;
    appVerison: string;
    title?: string;
    privacy: string;
    find: string;
    terms: string;
    and: string;
  };
  zorvelScreen: {
    admins: string;
    info: string;
    searchMember: string;
    website: string;
    email: string;
    members?: string;
    locationName: string;
    establishmentDate: string;
    meetingDays: string;
    address?: string;
    street: string;
    zipCode: string;
    city: string;
    country: string;
  };
  /**
   * Both the section and its entry are optional. Removing only the inner question mark changes
   * nothing for screens, because Complete drops an optional section before looking inside;
   * removing only the outer one leaves a section with no readable entry. Both have to go before
   * contactsScreen.empty can be read, and the other optional sections work the same way.
   */
  contactsScreen?: { empty?: string };
  dialogPanel?: {
    hangOn?: string;
    ok?: string;
  };
  dialogs?: {
    emptyTitle?: string;
    emptyTitleIsGuest?: string;
  };
  documentsGallery: {
    modalTitle?: string;
    modalDesc: string;
    cancel: string;
    /**
     * A reserved word is allowed as a property name, but destructuring it needs a rename, as in {
     * delete: deleteText }. The same goes for delete in downloads and function in profileKorp.
     */
    delete: string;
    deleteConfirm?: string;
    downloadConfirm: string;
    availableInDownloads: string;
  };
  drawerScreen?: { backdrop?: string };
  kreiseInfoScreen: {
    creator?: string;
    revokeAdmin: (name: string) => string;
  };
  kreisePostScreen?: {
    infoParticipants?: (count: number) => string;
    subscribeTitle?: string;
    subscribeDesc?: string;
    yes?: string;
    later?: string;
    dontAsk?: string;
  };
  mapScreen: {
    appUser: string;
    viewIsForMember?: string;
    all: string;
  };
  mentoringScreen: {
    clickMentor: string;
    all: string;
    startRequest: string;
    startDesc: string;
    notice: string;
    noticeDesc: string;
    withdrawRequest: string;
    reminder: string;
    reminderSuccess: string;
    rejectRequest: string;
    requestTitle: string;
    areas: string;
    topics: string;
    /**
     * Functions here that take two names expect the first name before the last name. Both are
     * strings, so swapped arguments compile and show only in the finished text.
     */
    withReguards: (firstName: string, lastName: string) => string;
    rejectionMessage: (firstName: string, lastName: string) => string;
    /**
     * An optional function is dropped like an optional string, since the test for undefined comes
     * before the test for a function. items is a single string, so a list has to be joined before
     * the call.
     */
    maxMessage?: (count: number, items: string) => string;
    decisionOpen: string;
    maxMentoring: string;
    maxParalelMentoring: string;
    openHere: string;
    profileUpdated: string;
    mentoringProfile: string;
    mentee: string;
    mentor: string;
    leaveMentoring?: string;
    mentoringTitle?: string;
    scrollAuto?: string;
    /**
     * The six functions from here to menteeRejectedMentorship share one signature and differ by
     * who is addressed or who acted. The compiler can't notice when the wrong one is called, so
     * the choice rests on the key alone.
     */
    stopMentoringMessageMentor: (firstName: string, lastName: string) => string;
    stopMentoringMessageMentee: (firstName: string, lastName: string) => string;
    mentorEndedMentorship: (firstName: string, lastName: string) => string;
    mentorRejectedMentorship: (firstName: string, lastName: string) => string;
    menteeEndedMentorship: (firstName: string, lastName: string) => string;
    menteeRejectedMentorship: (firstName: string, lastName: string) => string;
    mentorat: string;
  };
  newEventScreen?: {
    kreiseError?: string;
    correctDate?: string;
    correctDateMessage?: string;
  };
  outRequestScreen: {
    backButton: string;
    requestMessage: (firstName: string, lastName: string) => string;
  };
  participantsScreen: {
    interestedParties?: string;
    /**
     * The functions in this section take one ready-made name, while those of
     * partParticipantsScreen take first and last name apart. If the full name is to appear, the
     * caller has to join the parts beforehand.
     */
    removeGuestTitle: (name: string) => string;
    removeGuestDesc: (name: string) => string;
    informUser: (name: string) => string;
  };
  partParticipantsScreen: {
    /**
     * Required here but optional in participantsScreen, so only this copy can be read. Entries of
     * the same name in different sections are independent, and neither stands in for the other.
     */
    interestedParties: string;
    removeParticipantTitle: (firstName: string, lastName: string) => string;
    removeParticipantDesc: (firstName: string, lastName: string) => string;
  };
  documentsScreen: {
    deleteTitle: string;
    cancel: string;
    uploadData: string;
  };
  postsScreen?: {
    ads?: string;
    oldPostsForMembers?: string;
  };
  profileBasisScreen?: { editPhoto?: string };
  profileBenachrichtigungenScreen: {
    fillData: string;
    changesInChat: string;
    commentsWarning1: string;
    commentsWarning2: string;
    messagesWarning1: string;
    messagesWarning2: string;
    areYouSure: string;
    turnOff: string;
    maybeLater: string;
    notRecommended: string;
    ok: string;
  };
  profileBerufScreen: {
    fillData?: string;
    defaultDate?: string;
    noArea: string;
    furtherActivity: string;
    deleteConfirm: string;
    ok?: string;
  };
  profileZorvelScreen: {
    waitingActivation: string;
    requestExistingMessage?: (unitName: string) => string;
    requestNewMessage: (unitName: string) => string;
    createMessage: (unitName: string) => string;
    zorvelname: string;
    createHint: string;
    requestHint: string;
    status: string;
    /**
     * A function here, whereas deleteConfirm is a plain string in profileBerufScreen and
     * profileStudiumScreen and an optional string in documentsGallery. Code moved between these
     * screens has to add or drop the call.
     */
    deleteConfirm: (unitName: string) => string;
    ok?: string;
    fillData?: string;
    duplicatedZorvel?: (unitName: string) => string;
    missingZorvName?: string;
  };
  profileDetailsScreen?: { email?: string };
  profilePrivacyScreen: { fillData: string };
  profileSonstigenScreen?: { other?: string };
  profileStudiumScreen: {
    deleteConfirm: string;
    ok?: string;
    fillData: string;
  };
  reportScreen: {
    reportUser?: string;
    notMember?: string;
    fakeProfile: string;
    /**
     * The violations are five separate keys, not an array. A sixth needs a new key here, a text in
     * each language and a screen that reads it; nothing loops over them by type.
     */
    violations1: string;
    violations2: string;
    violations3: string;
    violations4: string;
    violations5: string;
    reportReason?: string;
    sendReport?: string;
    cancel?: string;
    showContent: string;
    hideContent: string;
  };
  resetPasswordScreen: { incorrectEmail: string };
  serverIsDownScreen: { serverMaintenance: string };
  signInScreen?: { dontHaveAccount?: string };
  signUpScreen: {
    login?: string;
    emailMatchError?: string;
    passwordMatchError?: string;
    incorrectEmail?: string;
    pleaseSelect?: string;
    accountExistsTitle: string;
    accountExistsDesc: string;
    toLogin: string;
    thankYou: string;
    thankYouWithoutCode: string;
    guestActivatedTitle: string;
    guestActivatedMessage: string;
  };
  subscriptionsScreen?: {
    subscribed?: string;
    noSubscribed?: string;
    otherSubscriptions?: string;
    noOtherSubscriptions?: string;
  };
  /**
   * Of the twenty entries only the last two are required, so screens see just meineZorvel and
   * andereZorvel. Readable texts for some of the other names, such as city, industry and
   * profession, are in the search section.
   */
  sucheScreen: {
    searchFor?: string;
    filter?: string;
    name?: string;
    branch?: string;
    function?: string;
    status?: string;
    city?: string;
    industry?: string;
    business?: string;
    profession?: string;
    training?: string;
    studyProgram?: string;
    college?: string;
    cancel?: string;
    searchBar?: string;
    searchTab?: string;
    searchTitle?: string;
    scrollable?: string;
    meineZorvel: string;
    andereZorvel: string;
  };
  dialogComponent?: { close?: string };
  phoneInputComponent?: { noCountry?: string };
  cropImageHandlerComponent?: {
    cancel?: string;
    crop?: string;
  };
  datePickerComponent: {
    date: string;
    cancel?: string;
    ok?: string;
    day: string;
    month: string;
    year: string;
    wrongDate: string;
  };
  timePickerComponent?: {
    hours?: string;
    minutes?: string;
  };
  /**
   * Not the same section as responseHandler further down, which is required. This one disappears
   * for screens together with its entry; the support address itself goes to the builder as
   * support_email in ServerWords.
   */
  responseHandlerComponet?: { supportEmail?: string };
  searchModalComponent: {
    selectionError: string;
    maximumSelection: (count: number) => string;
  };
  customDropzoneComponent?: {
    dropFiles?: string;
    clickHere?: string;
  };
  documentsGalleryComponent?: {
    clickToOpen?: string;
    clickToDownload?: string;
  };
  eventToolbarComponent: {
    noRegistration: string;
    notLoggedId: string;
    registerVia: string;
  };
  likeComponent: {
    externalGuest: string;
    /**
     * Called with a name here and in membersComponent, while invitedBy in zusagenModalComponent is
     * a plain string and can't be called.
     */
    invitedBy: (name: string) => string;
  };
  membersComponent: {
    interested?: string;
    loggedIn: string;
    um: string;
    invitedBy: (name: string) => string;
  };
  multipleSearchableInputComponent?: { maximalMembers?: string };
  multipleSelectModalComponent?: { all?: string };
  offlineModalComponent?: { checkInternet?: string };
  postContentComponent: {
    orginized: string;
    date: string;
    ort: string;
  };
  postsToolbarComponent?: { membersOnly?: string };
  zusagenModalComponent: {
    incorrectEmail: string;
    required: string;
    name: string;
    email: string;
    invitedBy: string;
    save: string;
    cancel: string;
    warning1: string;
    warning2?: string;
    and?: string;
    to?: string;
  };
  beerSmileComponent?: { bierjunge?: string };
  buttonComponent: { examination: string };
  formInputComponent: { cancelConfirmation: string };
  logoComponent?: { alt?: string };
  customHistoryHook: { news: string };
  documentsSortingBarComponent: {
    sortBy: string;
    name: string;
    dateModified?: string;
    dateCreated: string;
    /**
     * Holds a pair of direction texts for each sort key. dateModified is optional as a label, as a
     * pair and in both directions, so opening it to screens takes four question marks away. With
     * only the label's removed, asc and desc would stay unreadable.
     */
    order: {
      name: {
        asc: string;
        desc: string;
      };
      dateModified?: {
        asc?: string;
        desc?: string;
      };
      dateCreated: {
        asc: string;
        desc: string;
      };
    };
  };
  global: {
    all: string;
    postSubject: string;
    showMore: string;
    toRegister: string;
    addToCalendar: string;
    interested?: string;
    loggedIn?: string;
    tilToday: string;
    status?: string;
    deletePost: string;
    pdf: string;
    time?: string;
    /**
     * The age comes first and is a number, so a call that starts with a name fails to compile, but
     * one that swaps the two names doesn't. The entry called birthday in profileDetails is a plain
     * string.
     */
    birthday: (age: number, firstName: string, lastName: string) => string;
    eur: string;
    price: string;
    priceForMe?: string;
    ok?: string;
    /**
     * Getting the number lets each language choose its own word form: English needs one form for 1
     * and another for 5, and some languages need more than two. A screen that put a number before
     * a fixed word couldn't do this.
     */
    likesCount: (count: number) => string;
    event?: string;
    standardMessage: string;
    optionalMessage: string;
    optionalMessageNote: string;
    chatGPTTerms: string;
    chatGPTTermsLink: string;
    optionalMessageNoteEnding: string;
    postSubjectTitle?: string;
    generate: string;
    defaultSubject: string;
    /**
     * Spellings differ within this section: memebership, applyMemebership and requestedMemebership
     * have an e that pendingMembership lacks. Copy each key exactly, since an object literal typed
     * as DictionaryTexts is refused when it uses a key that isn't declared.
     */
    memebership: string;
    applyMemebership: string;
    pendingMembership?: string;
    requestAlreadySent: string;
    requestedMemebership: (circleName: string) => string;
    yes: string;
    no: string;
    change: string;
    /**
     * The eight password entries from here to changePassword are optional and don't reach screens.
     * Readable password texts are in the sections changePassword, validation and invalidInputs,
     * among others.
     */
    passwordOldMatchNewError?: string;
    passwordLenghtError?: string;
    passwordsMatchError?: string;
    passwordsMatchError2?: string;
    currentPassword?: string;
    newPassword?: string;
    confirmPassword?: string;
    changePassword?: string;
    cancel: string;
    fits: string;
    selectChatTitle: string;
    selectChatDesc: string;
    socialMedia: string;
    generatedText: string;
    usePhoto: string;
    maximumLenght?: string;
    userSharedNewPicture: string;
    contributionTo: (circleName: string) => string;
    postWarning1: string;
    postWarning2: string;
    postWarning3: string;
    AGB: string;
    /**
     * Keys are case-sensitive, so DSE and the dse further down are two entries, both required.
     * Filling one doesn't supply the other.
     */
    DSE: string;
    withCheckbox: string;
    withoutCheckbox?: string;
    tou: string;
    dse: string;
    impressum: string;
  };
  responseHandler: {
    messageLabel: string;
    expiredLinkLabel?: string;
    emailExistLabel?: string;
    profileUpdated: string;
    profileUpdatedZorvelError: string;
    appNeedsUpdate: string;
    maximalVideoSize: string;
  };
  report: {
    notBelongLabel: string;
    incProfileLabel?: string;
    badPicLabel?: string;
    badComLabel?: string;
    spamLabel?: string;
    reasonsLabel: string;
  };
  drawer: {
    news: string;
    kreise: string;
    search: string;
    calendar: string;
    documents: string;
    contacts: string;
    requests: string;
    messages: string;
    profile: string;
    logout: string;
    map: string;
    mentoring: string;
  };
  imageCropper: {
    cropLabel?: string;
    cancelLabel: string;
    chooseLabel: string;
  };
  signIn: {
    register?: string;
    title: string;
    loginPlaceholder: string;
    passwordPlaceholder: string;
    forgotPassword: string;
    loginBtn: string;
    noAccount?: string;
    description0: string;
    description1: string;
    description2: string;
    loginValidation: string;
    passwordValidation?: string;
  };
  search: {
    name: string;
    zorvel: string;
    country: string;
    city: string;
    industry: string;
    company: string;
    profession: string;
    hobby: string;
    cultural?: string;
    study: string;
    office?: string;
    degreeProgram?: string;
    university: string;
    position: string;
    status?: string;
    title?: string;
    filterTitle?: string;
    postCode: string;
    global: string;
    activity: string;
  };
  resetPassword: {
    enterEmail: string;
    inputPlaceholder: string;
    sendBtn: string;
    cancelBtn: string;
    message?: string;
    resetMessage: string;
    desc: string;
  };
  password: {
    resetLabel: string;
    inputLabel: string;
  };
  signUp: {
    createAccount?: string;
    inputPlaceholder?: string;
    sendBtn?: string;
    descFirst?: string;
    descSecond?: string;
    descThird?: string;
    terms?: string;
    policy?: string;
    description: string;
    generatePassword: string;
    noCodeSuccessRegister?: string;
  };
  signUpDefault: {
    withoutCode: string;
    createAccount: string;
    simpleRegister: string;
    existingAccount?: string;
    /**
     * descr01, descr0, descr1 and descr2 are four separate texts. Their order in this type has no
     * effect at run time; the screen that reads them sets the sequence.
     */
    descr01: string;
    descr0: string;
    descr1: string;
    descr2: string;
    guest: string;
    withCodeWithDescr: string;
    withCode: string;
  };
  signUpManual: {
    title: string;
    photoDesc?: string;
    genderInput?: string;
    firstName: string;
    lastName: string;
    club?: string;
    specify?: string;
    emailPlaceholder: string;
    emailHint?: string;
    repeatEmailPlaceholder: string;
    passwordPlaceholder: string;
    repeatPasswordPlaceholder?: string;
    postcode: string;
    place: string;
    country: string;
    loginCode: string;
    mobilePlaceholder: string;
    zorvel: string;
    zorvelGuest: string;
    searchCountry: string;
  };
  backToLogin: {
    desc: string;
    login: string;
  };
  backToSignUp: {
    desc: string;
    register: string;
  };
  privacy: {
    desc?: string;
    btn?: string;
    zu?: string;
    /**
     * Complete goes down level by level here: it drops linkName but keeps additionalInfo and
     * options, so privacy.map.options.doNotShowAgain stays readable. The privacy section loses
     * desc, btn and zu, yet remains, because it isn't optional itself.
     */
    map: {
      title: string;
      privacyNotice: string;
      additionalInfo: {
        intro: string;
        inaccurateDisplay: string;
        locationBasis: string;
        noConclusion: string;
        onAddresses: string;
        conclusion: string;
      };
      agree: string;
      linkName?: string;
      options: {
        doNotShowAgain: string;
        doNotShowMeOnMap: string;
      };
    };
    restrictions: {
      overall: string;
      /**
       * Optional, whereas groupchatDoqresi and commentsDoqresi are required, and profile, likes
       * and post have no such variant. A screen therefore can't form a readable key by adding
       * Doqresi to any restriction it likes.
       */
      overallDoqresi?: string;
      profile: string;
      groupchat: string;
      groupchatDoqresi: string;
      comments: string;
      commentsDoqresi: string;
      likes: string;
      post: string;
      participantsList: string;
      commentsOnlyForMembers: string;
      postsLimitation?: string;
    };
    settings: {
      guestPost: {
        title: string;
        ask: string;
        no: string;
        yes: string;
      };
    };
    guestModal: {
      title: string;
      dontAskAgain: string;
    };
    post: {
      ifShown: string;
      ifHidden: string;
      ifShownModal: string;
      ifHiddenModal: string;
    };
    /**
     * Spelt with a capital C, unlike groupchat in restrictions, which is a single text and not a
     * section. Only privacyNotice is left for screens, since title and agree are optional here
     * although the map section requires both.
     */
    groupChat: {
      title?: string;
      privacyNotice: string;
      agree?: string;
    };
  };
  searchModal: {
    landTitle: string;
    zorvelTitle?: string;
    pleaseSelect: string;
  };
  btn: {
    sendBtn: string;
    cancelBtn: string;
    select: string;
    cancelEventBtn: string;
    acceptBtn: string;
    saveBtn: string;
    saveAndSendBtn: string;
    saveAndCloseBtn: string;
    clearBtn: string;
    acceptReqBtn: string;
    declineReqBtn: string;
    updateBtn: string;
    declineBtn: string;
    yesUnderstood: string;
    /**
     * Required, and so readable. The ok entries in global, profileBerufScreen,
     * profileZorvelScreen, profileStudiumScreen and datePickerComponent are optional and
     * disappear; profileBenachrichtigungenScreen has a required one of its own.
     */
    ok: string;
    cancel2: string;
  };
  validation: {
    email?: string;
    password: string;
    repeatEmail?: string;
    repeatPassword?: string;
    required?: string;
    matchPasswords: string;
    dontMatchPasswords: string;
  };
  init: {
    title: string;
    overlayLabel: string;
  };
  screenTitles: {
    postsTitle: string;
    circlesTitle: string;
    searchTitle: string;
    profileTitle: string;
    eventTitle: string;
    eventDetailsTitle: string;
    newEventTitle: string;
    contactsTitle: string;
    contactReqTitle: string;
    reqDetailsTitle?: string;
    outReqTitle?: string;
    messagesTitle: string;
    changePasswordTitle: string;
    appInfoTitle: string;
    reportTitle: string;
    createKreiseTitle: string;
    eventParticipants: string;
  };
  profileDetails: {
    showFilters: string;
    user: string;
    mainTitleLabel?: string;
    basisLabel?: string;
    clubLabel?: string;
    clubLabelPlural: string;
    professionLabel?: string;
    studyLabel?: string;
    uploadPhotoLabel?: string;
    editPhotoLabel?: string;
    profileCompletedLabel: string;
    profileCompletedGLabel: string;
    birthday: string;
    functionLabel?: string;
    dateOfJoinLabel?: string;
    positionDescLabel: string;
    companyLabel?: string;
    nameLabel?: string;
    websiteLabel?: string;
    /**
     * fromLabel, toLabel and untilToday are optional in this section but required in
     * profileProfession, so a screen that shows a period of employment can read them there without
     * any change here.
     */
    fromLabel?: string;
    toLabel?: string;
    delete?: string;
    untilToday?: string;
    degreeLabel?: string;
    miscellaneos?: string;
    hobbies?: string;
    cultural?: string;
    positionLabel: string;
    firmaLabel: string;
    industryLabel: string;
    areaLabel: string;
    typeOfEmplLabel: string;
    activityLabel: string;
    careerStageLabel: string;
    activityDescLabel: string;
    employmentPeriodLabel: string;
    universityLabel?: string;
    courseLabel?: string;
    ageLabel: string;
    birthdayLabel: string;
    editProfileLabel: string;
    addContactLabel: string;
    sendMessageLabel: string;
    requestSentLabel: string;
    sendRequestSuccessLabel: string;
    reportSentLabel?: string;
    addReportLabel: string;
    contactsLabel: string;
    showBirthday: string;
    street: string;
    houseLabel?: string;
    houseNumberLabel?: string;
    partner: string;
    mobileNumberLabel: string;
    handphoneNumberLabel?: string;
    telephoneNumberLabel: string;
    leibbursch: string;
    leibfuechse: string;
    bio: string;
    addDocuments: string;
    image?: string;
    video?: string;
    pdf?: string;
    link: string;
    guest: string;
    firstName: string;
    lastName: string;
    title: string;
    email: string;
    name: string;
    /**
     * Separate from lastName above, differing by one capital. Both are required, so a language
     * that fills only one of them doesn't compile.
     */
    lastname: string;
    country: string;
    wohnort: string;
    postcode: string;
    unsubscribe_magazine: string;
    inReview: string;
  };
  calendar: {
    birthdayLabel?: string;
    noEventsLabel?: string;
    allTabLabel?: string;
    myTabLabel?: string;
    clubsTabLabel?: string;
    subsTabLabel?: string;
    subscribedTabLabel?: string;
    otherTabLabel?: string;
    error?: string;
    /**
     * The nine texts before this are all optional, so for screens the calendar section consists of
     * this nested filter alone.
     */
    filter: {
      all: string;
      invited: string;
      confirmed: string;
    };
  };
  eventLabels: {
    addEventTitleImage: string;
    changeEventTitleImage: string;
    organizer?: string;
    registrationVia: string;
    maximalParticipants: string;
    participantsWarning: string;
    interested: string;
    notInterested: string;
    removeFromWaitList: string;
    inviteTo: string;
    addEndDate: string;
    eventLabel: string;
    startLabel?: string;
    locationLabel: string;
    participantLabel: string;
    moreInfo: string;
    commentsLabel: string;
    noCommentsLabel: string;
    eventStartLabel: string;
    eventEndLabel: string;
    descLabel: string;
    creatorLabel: string;
    titleLabel: string;
    deleteEventTitle: string;
    deleteEventLabel: string;
    clubsTitle?: string;
    gruppenchat: string;
    contactsTitle?: string;
    delCommentLabel: string;
    sendInvite: string;
    selectZorvel: string;
    externalGuest: string;
    externalGuestPlaceholder?: string;
    attachmentLabel: string;
    shareLinkLabel: string;
    linkLabel: string;
    copyLinkLabel: string;
    iCalDownload: string;
    timezone?: string;
    visibility: string;
    errorDate: string;
    startAfterEndError: string;
    members: string;
    waitlist: string;
    onWaitlist: string;
    leaveWaitlist: string;
    leaveWaitlistDesc: string;
    limitAchieved: (count: number) => string;
    /**
     * The five options are written out by hand and not derived from a list of visibility values,
     * so a new value needs its own key here. Snake case and camel case stand side by side; a
     * screen that looks up a text by a stored value has to match the spelling exactly.
     */
    visibilityOptions: {
      allWithoutGuests: string;
      invited_member: string;
      verified_member: string;
      authorized_member: string;
      all: string;
    };
    eventChangedModal: {
      title: string;
      subTitle: string;
      allInvited: string;
      onlyConfirmed: string;
      noConfirmationsYet: string;
      onlyNotConfirmed: string;
      nobody: string;
      eventUpdate: string;
      noNotify: string;
      notified: string;
    };
    eventReminder: {
      title: string;
      subTitleFirstPart: string;
      not: string;
      subTitleSecondPart: string;
      /**
       * Written with a small i, while eventChangedModal has allInvited. Copying a lookup from one
       * modal to the other fails to compile until the key is adjusted.
       */
      allinvited: string;
      onlyNotConfirmed: string;
      no: string;
      reminderSent: string;
      message: string;
    };
    modalEvent: {
      title: string;
      subTitle: string;
      content: string;
    };
    modalComment: {
      title: string;
      message: string;
      optionAll: string;
      optionNone: string;
      button: string;
    };
    cancelModal: {
      title: string;
      message: string;
      optionAll: string;
      optionNone: string;
      deleteSuccess: string;
      cancelSuccess: string;
      singleSuccess: string;
      followingSuccess: string;
      allSuccess: string;
    };
    updateEventModal: {
      title: string;
      label: string;
      message: string;
    };
    eventRegistrationType: {
      app: string;
      event: string;
      enterLink: string;
      placeholderText: string;
    };
    parts: {
      part: string;
      addPart: string;
      hint?: string;
      question: string;
      single: string;
      multi: string;
      freeText: string;
      quiz: string;
      questionnaire: string;
      addQuestionnaire: string;
      questionnaireType: string;
      option: string;
      addOption: string;
      showMembers: string;
      youJoined?: string;
      totalToPay?: string;
      yourAnswer: string;
      visibleForCreators: string;
      allAnswers: string;
      addUsers: string;
      isAnonym: string;
      isAnonymQuiz: string;
    };
  };
  requestsLabels: {
    receiveLabel: string;
    sentLabel: string;
  };
  post: {
    adTitle: string;
    toKreise: string;
    comment: string;
    myPost: string;
    openPdf: string;
    deletePost: string;
    posted: string;
    commented: string;
    contacts?: string;
    sendToContacts: string;
    enterText: string;
    sendToCircle: string;
    sendComment: string;
    longMessage: string;
    noComments: string;
    deleteComment: string;
    replyTo: string;
    replyToComment: string;
    showReplies?: string;
    /**
     * count lets a language word one further reply differently from several. It is required, while
     * showReplies above is optional, so only this text can be read.
     */
    showFurtherReplies: (count: number) => string;
    replyPlaceholder: string;
    deleteEventPost: string;
    editPostLabel: string;
    editingPostLabel: string;
    deletePostLabel: string;
    editedAt: string;
    pinned: string;
    /**
     * Complete reaches pin by way of post and actions and filters each level separately. Both
     * entries called label fall away, one in actions and one in pin, and the six other texts of
     * pin stay.
     */
    actions: {
      label?: string;
      pin: {
        label?: string;
        once: string;
        d3: string;
        d5: string;
        w1: string;
        w2: string;
        unpin: string;
      };
    };
  };
  circles: {
    circlesTitle: string;
    noCirclesTitle: string;
    myPost?: string;
    circlesInfoTitle?: string;
    circlesSubscribe: string;
    unsubscribeAlert: string;
    continueAlert: string;
    readOnlyKreise: string;
  };
  messages: {
    addMessageLabel: string;
    changesSaved: string;
    newConversation: string;
  };
  profileTabs: {
    basicTab: string;
    clubsTab: string;
    miscellaneosTab: string;
    professionTab: string;
    studyTab: string;
    notificationsTab: string;
    privacy: string;
  };
  /**
   * Only addPhotoLabel and changePasswordLabel of the eighteen entries are required, so screens
   * see just those two. Some of the others have a readable namesake in profileDetails, such as
   * street, partner and mobileNumberLabel.
   */
  profile: {
    addPhotoLabel: string;
    genderInputLabel?: string;
    titleLabel?: string;
    firstNameLabel?: string;
    lastNameLabel?: string;
    passwordLabel?: string;
    birthday?: string;
    birthDateLabel?: string;
    changePasswordLabel: string;
    defaultCountryLabel?: string;
    defaultGraduationLabel?: string;
    defaultZorvelLabel?: string;
    street?: string;
    houseNumberLabel?: string;
    partner?: string;
    mobileNumberLabel?: string;
    handphoneNumberLabel?: string;
    telephoneNumberLabel?: string;
  };
  profileKorp: {
    verband: string;
    function: string;
    dateOfJoin: string;
    beername?: string;
  };
  profileClubs: {
    noUserLabel: string;
    functionLabel?: string;
    setClubLabel: string;
    matchClubLabel: string;
    matchClubContinueLabel: string;
    clubLabel?: string;
    clubCodeLabel?: string;
    entryTimeLabel?: string;
    deleteClubLabel?: string;
    deleteClubContinueLabel?: string;
    selectVariant: string;
    requestExistingZorv: string;
    requestNewZorvel: string;
    createZorv: string;
  };
  profileProfession: {
    jobTitle: string;
    noUserLabel: string;
    untilToday: string;
    positionTitleLabel: string;
    itemNameLabel: string;
    employmentLabel: string;
    activityLabel: string;
    careerStageLabel: string;
    activityDescLabel: string;
    companyLabel: string;
    nameLabel: string;
    industryLabel: string;
    areaLabel: string;
    websiteLabel: string;
    employmentPeriodLabel: string;
    fromLabel: string;
    toLabel: string;
  };
  profileStudy: {
    noUserLabel?: string;
    universityLabel: string;
    courseLabel: string;
    degreeLabel: string;
  };
  profileOther: {
    noUserLabel: string;
    hobbiesLabel: string;
    culturalLabel?: string;
    socialMediaPlattform: string;
    socialMediaLabel: string;
    socialMediaLink: string;
    socialMediaError: string;
  };
  profileNotifications: {
    noUserLabel?: string;
    notificationsInfo?: string;
    notificationsTitle: string;
    notificationsDescr0: string;
    notificationsDescr1: string;
    notificationsDescr2: string;
    mailingTitle: string;
    mailingDescr?: string;
    allNotificationsLabel?: string;
    postsLabel: string;
    messagesLabel: string;
    commentsLabel: string;
    contactRequestsLabel: string;
    eventsLabel?: string;
    clubMemberLabel?: string;
    enableLabel: string;
    disableToLabel?: string;
    disableLabel: string;
    ownPosts: string;
  };
  searchInput: {
    title: string;
    placeholder: string;
  };
  emptyList: { title: string };
  switchLanguage: {
    placeholder: string;
    /**
     * The thirteen language names from ENG to NOR are listed by hand and not derived from
     * LanguageCode. Adding a language there doesn't ask for a name here, while adding a key here
     * asks for a text in each language's dictionary.
     */
    ENG: string;
    GER: string;
    ITA: string;
    FRA: string;
    HNG: string;
    JAP: string;
    CIN: string;
    KOR: string;
    RUS: string;
    SP: string;
    NLD: string;
    POL: string;
    NOR: string;
    title: string;
  };
  filePicker: {
    takePicLabel: string;
    uploadPicLabel: string;
    selectPicLabel: string;
    selectDocLabel: string;
  };
  /**
   * Distinct from datePickerComponent, which has the texts for day, month and year. Of this
   * section only selectDateLabel is left for screens.
   */
  datePicker: {
    selectDateLabel: string;
    confirmDateLabel?: string;
    selectTimeLabel?: string;
  };
  changePassword: {
    currentPasswordLabel: string;
    newPasswordLabel: string;
    repeatPasswordLabel: string;
    changePasswordLabel: string;
  };
  /**
   * Ten of the fifteen entries are optional. Screens keep contactsLabel, webLabel and the three
   * required texts about deletion: deleteFeedback, deleteUserTitle and deleteUserDesc.
   */
  appInfo: {
    appDescLabel?: string;
    contactsLabel: string;
    infoLabel?: string;
    versionLabel?: string;
    agbLabel?: string;
    dataProtectionLabel?: string;
    manualLabel?: string;
    appTextLabel?: string;
    appAndLabel?: string;
    appMainTextLabel?: string;
    deleteFeedback: string;
    deleteUserTitle: string;
    deleteUserDesc: string;
    deleteUserAlert?: string;
    webLabel: string;
  };
  infoMessages?: {
    registartionSuccessLabel?: string;
    manualRegSuccessLabel?: string;
    linkExpiredLabel?: string;
    /**
     * responseHandler has an entry of the same name that is optional too, so neither can be read.
     * Making this one readable also means making infoMessages required.
     */
    emailExistLabel?: string;
  };
  logoutAlert: {
    title: string;
    text: string;
    confirm: string;
    dismiss: string;
  };
  invalidInputs: {
    passwordChars: string;
    fieldRequired: string;
    emailsNotMatching: string;
    emailInvalid: string;
    selectCorrectAnswer: string;
    zorv?: string;
  };
  /**
   * Some texts exist both here and in mentoringScreen, such as topics and rejectRequest. The
   * copies aren't connected, so a change of wording in one leaves the other as it was.
   */
  mentoring: {
    profile: {
      rules1: string;
      rules2: string;
      rules3: string;
      menteeDescription: string;
      mentorDescription: string;
      mentoringRegions: string;
      reigonsShort: string;
      topics: string;
      departments: string;
      available: string;
      unavailable: string;
      deleteAccount: string;
      deleteAccountDescr: string;
      uploadPdf: string;
      myPdf: string;
      pdf: string;
    };
    tabNames: {
      info: string;
      news: string;
      profile: string;
      search: string;
      request: string;
      requestDetails?: string;
      tabDeactivated: string;
    };
    search: {
      description: string;
      searchBtn: string;
    };
    requests: {
      mentorIncoming: string;
      mentorCurrent: string;
      menteeOutgoing: string;
      menteeCurrent: string;
      cancelMentoring: string;
      sendRequest: string;
      alreadyHaveMentor?: string;
      requestSuccess: string;
      requestRetracted: string;
      cancelSendingRequest: string;
      approveRequest: string;
      rejectRequest: string;
      invitaionText: string;
      rejectionText: string;
      sureRetractRequest: string;
      rejectPopupTitle: string;
      /**
       * Takes a single name, unlike the mentoringScreen messages with first and last name apart.
       * The caller decides whether that is the full name.
       */
      rejectPopupText: (name: string) => string;
      withdrawTitle: string;
      withdrawText: (name: string) => string;
      confirm: string;
      cancel: string;
    };
  };
  downloads: {
    root: string;
    delete: string;
    rename: string;
    areYouSureDeleteFolder: string;
    renameFolder: string;
    createNewFolder: string;
    newFolderPlaceholder: string;
    create: string;
    /**
     * Optional, although areYouSureDeleteFolder is required. A screen that wants to ask before
     * deleting a file can't read this text until each language supplies it and the question mark
     * is gone.
     */
    areYouSureDeleteFile?: string;
    downloadFile: string;
    deleteFile: string;
    openInFinder: string;
    cancel?: string;
    move: string;
    moveToFolder: string;
    noFoldersMessage: string;
  };
  globalSearch: {
    postedBy: string;
    found: string;
    loadMore: string;
    enterQuery: string;
    folder: string;
    post: string;
    error: string;
  };
  kreiseSettings: {
    description: string;
    push: string;
    email: string;
    subscribers: string;
    active?: string;
    oneYear: string;
    forever: string;
    until?: string;
    cantDeactive?: string;
    /**
     * Capitals make a different key: push and PUSH, email and EMAIL, off and OFF are six separate
     * required entries in this section. Picking the wrong case still compiles and shows the other
     * text.
     */
    SINGLE: string;
    SUMMARY_ONCE: string;
    SUMMARY_TWICE: string;
    SUMMARY_DAY: string;
    OFF: string;
    PUSH: string;
    EMAIL: string;
    PUSH_AND_EMAIL: string;
    newUser: string;
    statistic: string;
    off: string;
    ownPosts: string;
    deleteMemberDescr: string;
    deleteMemberBtn: string;
    retractAdminRights: string;
    deleteAdminAndUser: string;
    toDeleteKreiseBtn: string;
    deleteKreiseDescr: string;
    deleteKreiseModalTitle: string;
    addKreiseName: string;
    addKreiseDescription: string;
    addMembers: string;
    createKreise: string;
    toKreiseEditMessage?: string;
    kreiseCreator?: string;
    kreiseDeleteMembersLeft: string;
    kreiseDeleteMembersLeftTitle: string;
    /**
     * An optional section inside a required one. Complete removes it at its own level and leaves
     * the rest of kreiseSettings alone; to read one of its texts, both that entry and this section
     * must become required.
     */
    suggestionInNewsfeed?: {
      admin?: string;
      member?: string;
      zorv?: string;
      zorvAdmin?: string;
    };
  };
  surveys: {
    checkVotes: string;
    chooseOptions: {
      single: string;
      multiple: string;
    };
    votesModalTitle: string;
    createModalTitle: string;
    noVotes: string;
    question?: string;
    askAQuestion?: string;
    allowMultiple?: string;
    /**
     * Two fixed strings with no count passed in, unlike likesCount. The reader of these texts has
     * to choose between them and add any number itself, and a language can offer no third form.
     */
    votes: {
      single: string;
      multiple: string;
    };
    option?: string;
    optionsLabel?: string;
    anonymus?: string;
    create?: string;
  };
}
