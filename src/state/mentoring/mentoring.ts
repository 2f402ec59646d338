import { createAsyncThunk, createSlice } from '@reduxjs/toolkit';
import * as api from '@/api/mentoring';
import type { MentoringData, MentoringRequest, MentoringRequests, MentoringRequestStatus } from '@/api/mentoring';
import { sendOnce } from '@/state/drafts/sending';
import { newest } from '@/state/records/newest';
import { nothingOpen, openRecordOf, type Opening } from '@/state/records/openRecord';
import type { AppDispatch, AppThunk, RootState } from '@/state/store';

export interface MentoringState {
  /** Null until it is loaded. */
  data: MentoringData | null;
  dataOpening: Opening;
  requests: MentoringRequests;
  requestsOpening: Opening;
  /** Changes that the member has been told of, by `changeOf` their request, until the association has noted it. */
  told: Partial<Record<string, 'noting' | 'failed'>>;
}

const noRequests: MentoringRequests = { incomingRequests: [], outgoingRequests: [], mentees: [], mentors: [] };
const initialState: MentoringState = { data: null, dataOpening: nothingOpen, requests: noRequests, requestsOpening: nothingOpen, told: {} };

const baseData = openRecordOf({ record: 'data', opening: 'dataOpening' });
const requestLists = openRecordOf({ record: 'requests', opening: 'requestsOpening' });

/** Nobody can answer a member who has left, or be answered by him. The own side is never read, and may be missing. */
const withOther = (other: 'sender' | 'receiver', requests: Partial<MentoringRequest>[] = []) =>
  requests.filter((request): request is MentoringRequest => Boolean(request._id && request[other]));

/** Names the last change of a request: what was told of an acceptance says nothing of the end. */
export const changeOf = ({ _id, status }: MentoringRequest) => `${_id}/${status}`;

/** How many changes of requests the association has accepted. */
let changes = 0;

export const getMentoringData = createAsyncThunk('mentoring/getMentoringData', async (): Promise<MentoringData> => {
  const { mentoringRegions = [], topics = [], departments = [], newsKreise = '' } = await api.mentoringGetData();
  return { mentoringRegions, topics, departments, newsKreise };
});

export const getMentoringRequests = createAsyncThunk('mentoring/getMentoringRequests', async (): Promise<MentoringRequests> => {
  const { incomingRequests, outgoingRequests, mentees, mentors } = await newest(() => changes, api.mentoringGetRequests);
  return {
    incomingRequests: withOther('sender', incomingRequests),
    outgoingRequests: withOther('receiver', outgoingRequests),
    mentees: withOther('sender', mentees),
    mentors: withOther('receiver', mentors),
  };
});

interface StatusChange {
  request: MentoringRequest;
  status: MentoringRequestStatus;
}

/** Accepts, declines, withdraws or ends. */
export const changeRequest = createAsyncThunk('mentoring/changeRequest', async ({ request: { _id }, status }: StatusChange, { dispatch }) => {
  const find = async () => {
    const now = Object.values(await dispatch(getMentoringRequests()).unwrap()).flat().find((request) => request._id === _id);
    const isDone = now ? now.status === status : status !== 'accepted'; // what is over may be in no list any more
    return isDone || undefined;
  };
  try {
    await (dispatch as AppDispatch)(sendOnce<unknown>(`mentoring/status/${_id}`, status, () => api.mentoringUpdateRequest(_id, status), find));
  } catch (failure) {
    void dispatch(getMentoringRequests()); // the other side may have ended it
    throw failure;
  }
  changes += 1;
});

const noteTold = createAsyncThunk('mentoring/noteTold', async ({ _id }: MentoringRequest) => {
  await api.mentoringMarkAsRead(_id);
  changes += 1;
});

const lists = ['incomingRequests', 'outgoingRequests', 'mentees', 'mentors'] as const;

const slice = createSlice({
  name: 'mentoring',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(getMentoringData.pending, (state) => baseData.ask(state, 'all'))
      .addCase(getMentoringData.fulfilled, (state, { payload }) => baseData.take(state, 'all', payload))
      .addCase(getMentoringData.rejected, (state, { error }) => baseData.fail(state, 'all', error))

      // Only the answer to the last question counts. Until then the lists stay.
      .addCase(getMentoringRequests.pending, (state, { meta }) => requestLists.ask(state, meta.requestId, state.requests))
      .addCase(getMentoringRequests.fulfilled, (state, { meta, payload }) => requestLists.take(state, meta.requestId, payload))
      .addCase(getMentoringRequests.rejected, (state, { meta, error }) => requestLists.fail(state, meta.requestId, error))

      .addCase(changeRequest.fulfilled, ({ requests }, { meta: { arg } }) => {
        for (const list of lists) requests[list] = requests[list].filter(({ _id }) => _id !== arg.request._id);
        if (arg.status === 'accepted') requests.mentees.push({ ...arg.request, status: 'accepted' });
      })

      .addCase(noteTold.pending, ({ told }, { meta }) => void (told[changeOf(meta.arg)] = 'noting'))
      .addCase(noteTold.rejected, ({ told }, { meta }) => void (told[changeOf(meta.arg)] = 'failed'))
      .addCase(noteTold.fulfilled, ({ told, requests }, { meta }) => {
        const change = changeOf(meta.arg);
        delete told[change];
        for (const request of lists.flatMap((list) => requests[list])) if (changeOf(request) === change) request.isInformed = true;
      }),
});

export const mentoring = slice.reducer;
export const selectMentoringState = (state: RootState) => state.mentoring;
export const selectMentoringRequests = (state: RootState) => state.mentoring.requests;

/** The member has been told of the last change of a request: the association lets go of it then. */
export const markAsTold =
  (request: MentoringRequest): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const answer = await dispatch(noteTold(request));
    if (noteTold.fulfilled.match(answer)) await dispatch(getMentoringRequests());
  };
