import { createAsyncThunk, createSlice } from '@reduxjs/toolkit';
import { getNotification, PUSH_TYPE, seenNotification, type PushType, type UnreadNotification } from '@/api/notifications';
import { newest } from '@/state/records/newest';
import type { AppThunk } from '@/state/store';

/** The list that each kind belongs to. Likes and circles count only on the app's icon. */
const lists = [
  [PUSH_TYPE.POST, 'post'],
  [PUSH_TYPE.EVENT, 'event'],
  [PUSH_TYPE.CONTACT_REQUEST, 'request'],
  [PUSH_TYPE.MESSAGE, 'message'],
  [PUSH_TYPE.COMMENT, 'comment'],
] as const;

export type UnreadNotifications = Record<(typeof lists)[number][1], UnreadNotification[]>;

const initialState: UnreadNotifications = { post: [], event: [], request: [], message: [], comment: [] };

/** How often notifications were marked as seen. */
let marks = 0;

/** An answer from before the last mark would bring a badge back, so it is asked for again. */
export const getNotificationsRequests = createAsyncThunk('notifications/getNotificationsRequests', () => newest(() => marks, getNotification));

/** Without an entity, the whole kind is marked. */
export const seenNotificationsRequests = createAsyncThunk(
  'notifications/seenNotifications',
  async (seen: { type: PushType; entityId?: string }) => {
    await seenNotification(seen.type, seen.entityId);
    marks += 1;
    return seen;
  },
);

/** What a member has seen once he opens the feed. */
export const feedNotices: readonly PushType[] = [PUSH_TYPE.POST, PUSH_TYPE.EVENT, PUSH_TYPE.COMMENT];

export const markAsSeen = (types: readonly PushType[]): AppThunk => (dispatch) => {
  for (const type of types) void dispatch(seenNotificationsRequests({ type }));
};

export const notifications = createSlice({
  name: 'notifications',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(getNotificationsRequests.fulfilled, (state, { payload }) => {
        for (const [type, list] of lists) state[list] = payload.filter((unread) => unread.type === type);
      })
      .addCase(seenNotificationsRequests.fulfilled, (state, { payload: { type, entityId } }) => {
        const list = lists.find(([kind]) => kind === type)?.[1];
        if (list) state[list] = entityId ? state[list].filter(({ entity }) => entity !== entityId) : [];
      }),
}).reducer;
