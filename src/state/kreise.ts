import { createAsyncThunk, createSlice } from '@reduxjs/toolkit';
import * as api from '@/api/kreise';
import type { KreisAdminPermissions } from '@/api/kreise';
import type { RootState } from './store';

export interface KreiseState {
  /** The own rights as an administrator, by circle id. */
  kreiseAdminPermissions: Partial<Record<string, KreisAdminPermissions>>;
  /** By circle id: true from the question on, false after a failure. */
  loadingKreiseAdminPermissions: Partial<Record<string, boolean>>;
}

const initialState: KreiseState = { kreiseAdminPermissions: {}, loadingKreiseAdminPermissions: {} };

/** Asked for once a circle, whatever comes of it. */
export const getKreiseAdminPermissions = createAsyncThunk(
  'kreise/getKreiseAdminPermissions',
  ({ kreiseId, adminId }: { kreiseId: string; adminId: string }) => api.getKreiseAdminPermissions(kreiseId, adminId),
  { condition: ({ kreiseId }, { getState }) => (getState() as RootState).kreise.loadingKreiseAdminPermissions[kreiseId] === undefined },
);

const slice = createSlice({
  name: 'kreise',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(getKreiseAdminPermissions.pending, (state, { meta }) => {
        state.loadingKreiseAdminPermissions[meta.arg.kreiseId] = true;
      })
      .addCase(getKreiseAdminPermissions.fulfilled, (state, { meta, payload }) => {
        if (!payload.permissions) return;
        state.kreiseAdminPermissions[meta.arg.kreiseId] = { permissions: Object.fromEntries(payload.permissions.map((name) => [name, true])) };
      })
      .addCase(getKreiseAdminPermissions.rejected, (state, { meta }) => {
        state.loadingKreiseAdminPermissions[meta.arg.kreiseId] = false;
      }),
});

export const kreise = slice.reducer;
