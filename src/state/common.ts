import { createAsyncThunk, createSlice, isAsyncThunkAction } from '@reduxjs/toolkit';
import type { RequestOptions } from '@/api/client';
import { isRecord } from '@/api/ResponseEnvelope';
import { getValues } from '@/api/server';
import { editionOptions, serverOptions } from '@/editions/editionOptions';
import { environment } from '@/platform/environment';
import type { RootState } from './store';

export const getAppValues = createAsyncThunk('common/getAppValues', (options?: RequestOptions) => getValues(options));

interface Setting<Value> {
  /** The value until the server has answered. */
  start: Value;
  /** The value after an answer. */
  read(answer: unknown, current: Value): Value;
}

// Settings treat a missing or an empty answer differently, and are meant to.

/** Without an answer: the value at the start. */
const given = <Value>(start: Value): Setting<Value> => ({ start, read: (answer = start) => answer as Value });
/** With a missing or an empty answer: the value at the start. */
const filled = <Value>(start: Value): Setting<Value> => ({ start, read: (answer) => (answer || start) as Value });
/** With a missing or an empty answer: the value before. */
const kept = <Value>(start: Value): Setting<Value> => ({ start, read: (answer, current) => (answer || current) as Value });
/** With a missing or an empty answer: no. Any other one means "on", even an empty list. */
const marked = (start: boolean): Setting<boolean> => ({ start, read: Boolean });
const number = (start: number): Setting<number> => ({ start, read: (answer) => Number(answer) || start });
const lowerCase = (start: string): Setting<string> => ({ start, read: (answer) => String(answer || start).toLowerCase() });

const settings = {
  /** With this many units, a registration offers no more. */
  maximal_membership_count: number(9999),
  sign_up_description: given(''),
  sign_up_description_without_code: given(''),
  sign_up_description_with_code: given(''),
  sign_up_description_guests: given(''),
  show_all_mentors: given(false),
  disable_code_registration: given(false),
  disable_guest_function: given(true),
  social_media: marked(false),
  allow_doc_deletion: marked(true),
  guest_naming_singular: kept('Gast'),
  guest_naming_plural: kept('Gäste'),
  member_naming_singular: kept('Mitglied'),
  tou_link: kept(environment.TOU_LINK ?? ''),
  dpd_link: kept(environment.DPD_LINK ?? ''),
  accept_agb_at_passwort_reset: given(false),
  users_can_create_new_zorvel: given(false),
  users_can_request_new_zorvel: given(false),
  allow_bio: given(false),
  allow_link: given(false),
  allow_attachments: given(false),
  newsfeed_popup: given(false),
  event_default_tab: lowerCase('all'),
  show_noninvited_events: given(true),
  /** Texts for guests that replace those of the dictionary, see `restrictionTexts`. */
  restrictions: kept<Record<string, string | undefined>>({}),
  allow_mentoring_edit: given(false),
  event_standard_registration_option_link: filled('app'),
  event_creation_ask_registration_type: given(false),
  event_show_website_option: filled(false),
  event_participants_limitation: number(0),
  /** Height of a collapsed HTML post, in percent of the screen's. */
  html_preview_height: filled(10),
  registration_agb_checkbox: given(false),
  event_default_visibility_option: lowerCase('all'),
  /** Null until the server has answered. */
  first_login_accept_agb: { ...given<boolean | null>(false), start: null },
  admin_can_delete_posts: given(false),
  map_ask_user_to_hide: given(false),
  show_member_id_title: kept(false),
  member_id_title: kept(''),
  check_member_id: kept(false),
  info_section_data: filled(''),
  impressum: kept(environment.IMPRESSUM_LINK ?? ''),
  support_email: given(environment.SUPPORT_EMAIL ?? ''),
  show_phone: given(false),
  map_see_users_detailed: given(false),
  events_parts_possible: given(true),
  events_options_possible: given(true),
  log_in_description: given(''),
  disable_registration_without_code: given(false),
  activate_guests_automatically: given(false),
  function_read_only: given(false),
  user_can_remove_zorvel: given(true),
  show_unsubscribe_magazine: given(false),
};

type Values = { [Name in keyof typeof settings]: ReturnType<(typeof settings)[Name]['read']> };

const valuesBy = (valueOf: (setting: Setting<unknown>, name: keyof Values) => unknown) =>
  Object.fromEntries(Object.entries<Setting<unknown>>(settings).map(([name, setting]) => [name, valueOf(setting, name as keyof Values)])) as Values;

const defaults = () => ({
  ...valuesBy(({ start }) => start),
  loading: false,
  /** The edition's own lists. The server may replace the functions and the statuses. */
  data: editionOptions(),
  notifications_config: {} as { own_post_notify?: boolean },
  support_phone: environment.SUPPORT_PHONE ?? '',
});

export type ServerSettings = ReturnType<typeof defaults>;

export function mergeSettings(current: ServerSettings, answer: Record<string, unknown>): ServerSettings {
  const notifications = isRecord(answer.notificationsConfig) ? answer.notificationsConfig.ownPostNotify : undefined;
  return {
    ...current,
    ...valuesBy((setting, name) => setting.read(answer[name], current[name])),
    data: {
      ...current.data,
      zorvelFunction: serverOptions(answer.charge) ?? current.data.zorvelFunction,
      zorvelStatuses: serverOptions(answer.status) ?? current.data.zorvelStatuses,
    },
    notifications_config: notifications ? { own_post_notify: notifications === '1' } : current.notifications_config,
  };
}

const commonSlice = createSlice({
  name: 'common',
  initialState: defaults,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(getAppValues.fulfilled, (state, { payload }) => mergeSettings(state, payload))
      .addMatcher(isAsyncThunkAction(getAppValues), (state, { meta }) => {
        state.loading = meta.requestStatus === 'pending';
      }),
});

export const common = commonSlice.reducer;
export const selectCommonState = (state: RootState) => state.common;
export const lacksSettings = ({ common }: RootState) => common.first_login_accept_agb === null;
