import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { getServerAlive } from '@/api/server';

export interface ServerState {
  isAlive: boolean;
  loading: boolean;
}

export const checkServerConnectivity = createAsyncThunk('server/checkServerConnectivity', () => getServerAlive());

const initialState: ServerState = { isAlive: true, loading: false };

const slice = createSlice({
  name: 'server',
  initialState,
  reducers: {
    setIsAlive: (state, { payload }: PayloadAction<boolean>) => {
      state.isAlive = payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(checkServerConnectivity.pending, (state) => {
        state.loading = true;
      })
      .addCase(checkServerConnectivity.fulfilled, () => ({ isAlive: true, loading: false }))
      .addCase(checkServerConnectivity.rejected, () => ({ isAlive: false, loading: false })),
});

export const serverActions = slice.actions;
export const serverSlice = slice.reducer;
