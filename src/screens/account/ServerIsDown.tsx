import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { checkServerConnectivity } from '@/state/server';
import { store } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { Layout } from '@/ui/frame/Layout';
import { Loader } from '@/ui/frame/Loader';
import { ScreenTitle } from '@/ui/frame/ScreenTitle';
import { useWayBack } from '@/ui/frame/useWayBack';

/** Outlives the screen: a server that is up but refuses everything brings it back again and again. */
let lastAsked = -Infinity;

/** Asks every five seconds at most, and tells once the server is back. Returns what stops it. */
function waitForServer(onReturn: () => void) {
  let isWaiting = true;
  let timer: ReturnType<typeof setTimeout>;
  const ask = async () => {
    lastAsked = performance.now();
    const answer = await store.dispatch(checkServerConnectivity());
    if (!isWaiting) return;
    if (checkServerConnectivity.fulfilled.match(answer)) onReturn();
    else askLater();
  };
  const askLater = () => {
    timer = setTimeout(ask, Math.max(0, lastAsked + 5000 - performance.now()));
  };
  askLater();
  return () => {
    isWaiting = false;
    clearTimeout(timer);
  };
}

export function ServerIsDown() {
  const { serverIsDownScreen } = useLanguage();
  const isShown = useIsFocused();
  const goBack = useEffectEvent(useWayBack({}));
  useEffect(() => (isShown ? waitForServer(() => goBack()) : undefined), [isShown]);

  return (
    <Layout>
      <ScreenTitle className="mt-[100px] px-8 text-center font-medium text-xl text-text">{serverIsDownScreen.serverMaintenance}</ScreenTitle>
      <Loader isLoading />
    </Layout>
  );
}
