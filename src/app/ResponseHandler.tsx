/*
 * Puts the current message from the store on top of the app. A message marked immediately is not
 * drawn: an effect clears it and opens its route, if it has one. Any other opens the dialog, keyed
 * by its number, so a new message mounts a fresh dialog.
 */
import { Suspense, useEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { navigationRef, navigationService } from '@/navigation/navigationService';
import type { PlainRoute } from '@/navigation/Routes';
import { openStore } from '@/platform/device/appStore';
import { hideResponse } from '@/state/response';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { lazyScreen } from '@/ui/frame/lazyScreen';

/** Loaded right after the start, since it may have to say that the network is gone. */
export const ResponseModal = lazyScreen(async () => (await import('./ResponseModal')).ResponseModal);

/**
 * Stays undefined until the first state event, since the route is read only in the listener.
 * addListener returns its unsubscribe function, which the effect hands on as its cleanup.
 */
const useCurrentRoute = () => {
  const [route, setRoute] = useState<string>();
  useEffect(() => navigationRef.addListener('state', () => setRoute(navigationRef.getCurrentRoute()?.name)), []);
  return route;
};

function openRoute(route: PlainRoute) {
  if (route === 'ServerIsDown') navigationService.navigateToServerIsDown();
  else navigationService.leaveFor(route);
}

/** Shows the last message. What a replaced one asked for never runs. */
export function ResponseHandler({ children }: { children: ReactNode }) {
  const { showResponse, response = {}, number } = useAppSelector((state) => state.response);
  const dispatch = useAppDispatch();
  const currentRoute = useCurrentRoute();
  const { immediately, route, onClick, storeUrl } = response;

  useEffect(() => {
    if (!immediately) return;
    dispatch(hideResponse());
    if (route) openRoute(route);
  }, [immediately, route, dispatch]);

  // The follow-ups don't exclude each other: a message with onClick, storeUrl and route gets all
  // three, in this order, before it is cleared.
  const close = () => {
    onClick?.();
    if (storeUrl) openStore(storeUrl);
    if (route) navigationService.leaveFor(route);
    dispatch(hideResponse());
  };

  // On ServerIsDown the dialog is held back, but the message stays in the store and appears once
  // the route changes.
  return (
    <View className="flex-1">
      {children}
      <Suspense>
        {showResponse && !immediately && currentRoute !== 'ServerIsDown' && <ResponseModal key={number} message={response} onClose={close} />}
      </Suspense>
    </View>
  );
}
