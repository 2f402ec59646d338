import { createAsyncThunk, createSlice } from '@reduxjs/toolkit';
import type { RequestOptions } from '@/api/client';
import { isRecord } from '@/api/ResponseEnvelope';
import { getValues } from '@/api/server';
import { editionOptions, serverOptions } from '@/editions/editionOptions';
import { environment } from '@/platform/environment';
import type { RootState } from './store';

export const getAppValues = createAsyncThunk('common/getAppValues', (options?: RequestOptions) => getValues(options));

const defaults = () => ({
  loading: false,
  /** Registration offers no further organisation units at this count. */
  maximal_membership_count: 9999,
  sign_up_description: '',
  sign_up_description_without_code: '',
  sign_up_description_with_code: '',
  sign_up_description_guests: '',
  show_all_mentors: false,
  /** The edition's option lists; the server may replace the functions and the statuses of members. */
  data: editionOptions(),
  notifications_config: {} as { own_post_notify?: boolean },
  disable_code_registration: false,
  disable_guest_function: true,
  social_media: false,
  allow_doc_deletion: true,
  guest_naming_singular: 'Gast',
  guest_naming_plural: 'Gäste',
  member_naming_singular: 'Mitglied',
  tou_link: environment.TOU_LINK ?? '',
  dpd_link: environment.DPD_LINK ?? '',
  accept_agb_at_passwort_reset: false,
  users_can_create_new_zorvel: false,
  users_can_request_new_zorvel: false,
  allow_bio: false,
  allow_link: false,
  allow_attachments: false,
  newsfeed_popup: false,
  event_default_tab: 'all',
  show_noninvited_events: true,
  /** Shown to guests in place of the dictionary's texts, see `restrictionTexts`. */
  restrictions: {} as Record<string, string | undefined>,
  allow_mentoring_edit: false,
  event_standard_registration_option_link: 'app',
  event_creation_ask_registration_type: false,
  event_show_website_option: false,
  event_participants_limitation: 0,
  /** Height of a collapsed HTML post, in percent of the screen's. */
  html_preview_height: 10,
  registration_agb_checkbox: false,
  event_default_visibility_option: 'all',
  /** Null until the server has answered. */
  first_login_accept_agb: null as boolean | null,
  admin_can_delete_posts: false,
  map_ask_user_to_hide: false,
  show_member_id_title: false,
  member_id_title: '',
  check_member_id: false,
  info_section_data: '',
  impressum: environment.IMPRESSUM_LINK ?? '',
  support_email: environment.SUPPORT_EMAIL ?? '',
  show_phone: false,
  support_phone: environment.SUPPORT_PHONE ?? '',
  map_see_users_detailed: false,
  events_parts_possible: true,
  events_options_possible: true,
  log_in_description: '',
  disable_registration_without_code: false,
  activate_guests_automatically: false,
  function_read_only: false,
  user_can_remove_zorvel: true,
  show_unsubscribe_magazine: false,
});

export type ServerSettings = ReturnType<typeof defaults>;

const isGiven = (value: unknown) => value !== undefined && value !== null;
/** The back end marks "on" by any value that isn't empty; lists and records count even when they are. */
const isSet = (value: unknown) => isGiven(value) && value !== false && value !== 0 && value !== '' && !Number.isNaN(value);

/** Each setting has a rule of its own for a missing or empty answer, and they differ on purpose. */
export function mergeSettings(current: ServerSettings, answer: Record<string, unknown>): ServerSettings {
  const pick = <Value>(use: boolean, value: unknown, otherwise: Value) => (use ? (value as Value) : otherwise);
  const given = <Value>(key: string, otherwise: Value) => pick(isGiven(answer[key]), answer[key], otherwise);
  const set = <Value>(key: string, otherwise: Value) => pick(isSet(answer[key]), answer[key], otherwise);
  const kept = <Key extends keyof ServerSettings>(key: Key) => set(key, current[key]);
  const asSent = (key: string) => given(key, '');
  const lowerCase = (key: string) => String(set(key, 'all')).toLowerCase();
  const notifications = isRecord(answer.notificationsConfig) ? answer.notificationsConfig.ownPostNotify : undefined;

  return {
    ...current,
    maximal_membership_count: Number(answer.maximal_membership_count) || 9999,
    sign_up_description: asSent('sign_up_description'),
    sign_up_description_without_code: asSent('sign_up_description_without_code'),
    sign_up_description_with_code: asSent('sign_up_description_with_code'),
    sign_up_description_guests: asSent('sign_up_description_guests'),
    show_all_mentors: given('show_all_mentors', false),
    data: {
      ...current.data,
      zorvelFunction: serverOptions(answer.charge) ?? current.data.zorvelFunction,
      zorvelStatuses: serverOptions(answer.status) ?? current.data.zorvelStatuses,
    },
    notifications_config: isSet(notifications) ? { own_post_notify: notifications === '1' } : current.notifications_config,
    disable_code_registration: given('disable_code_registration', false),
    disable_guest_function: given('disable_guest_function', true),
    social_media: isSet(answer.social_media),
    allow_doc_deletion: isSet(answer.allow_doc_deletion),
    guest_naming_singular: kept('guest_naming_singular'),
    guest_naming_plural: kept('guest_naming_plural'),
    member_naming_singular: kept('member_naming_singular'),
    tou_link: kept('tou_link'),
    dpd_link: kept('dpd_link'),
    accept_agb_at_passwort_reset: given('accept_agb_at_passwort_reset', false),
    users_can_create_new_zorvel: given('users_can_create_new_zorvel', false),
    users_can_request_new_zorvel: given('users_can_request_new_zorvel', false),
    allow_bio: given('allow_bio', false),
    allow_link: given('allow_link', false),
    allow_attachments: given('allow_attachments', false),
    newsfeed_popup: given('newsfeed_popup', false),
    event_default_tab: lowerCase('event_default_tab'),
    show_noninvited_events: given('show_noninvited_events', true),
    restrictions: kept('restrictions'),
    allow_mentoring_edit: given('allow_mentoring_edit', false),
    event_standard_registration_option_link: set('event_standard_registration_option_link', 'app'),
    event_creation_ask_registration_type: given('event_creation_ask_registration_type', false),
    event_show_website_option: set('event_show_website_option', false),
    event_participants_limitation: Number(answer.event_participants_limitation ?? 0) || 0,
    html_preview_height: set('html_preview_height', 10),
    registration_agb_checkbox: given('registration_agb_checkbox', false),
    event_default_visibility_option: lowerCase('event_default_visibility_option'),
    first_login_accept_agb: given('first_login_accept_agb', false),
    admin_can_delete_posts: given('admin_can_delete_posts', false),
    map_ask_user_to_hide: given('map_ask_user_to_hide', false),
    show_member_id_title: kept('show_member_id_title'),
    member_id_title: kept('member_id_title'),
    check_member_id: kept('check_member_id'),
    info_section_data: set('info_section_data', ''),
    impressum: kept('impressum'),
    support_email: given('support_email', environment.SUPPORT_EMAIL ?? ''),
    show_phone: given('show_phone', false),
    map_see_users_detailed: given('map_see_users_detailed', false),
    events_parts_possible: given('events_parts_possible', true),
    events_options_possible: given('events_options_possible', true),
    log_in_description: asSent('log_in_description'),
    disable_registration_without_code: given('disable_registration_without_code', false),
    activate_guests_automatically: given('activate_guests_automatically', false),
    function_read_only: given('function_read_only', false),
    user_can_remove_zorvel: given('user_can_remove_zorvel', true),
    show_unsubscribe_magazine: given('show_unsubscribe_magazine', false),
  };
}

const slice = createSlice({
  name: 'common',
  initialState: defaults,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(getAppValues.pending, (state) => {
        state.loading = true;
      })
      .addCase(getAppValues.fulfilled, (state, { payload }) => ({ ...mergeSettings(state, payload), loading: false }))
      .addCase(getAppValues.rejected, (state) => {
        state.loading = false;
      }),
});

export const common = slice.reducer;
export const selectCommonState = (state: RootState) => state.common;
/** Until the server has answered, the defaults stand there. */
export const lacksSettings = ({ common }: RootState) => common.first_login_accept_agb === null;
