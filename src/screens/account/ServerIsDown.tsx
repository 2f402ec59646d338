import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { Text, View } from 'react-native';
import { checkServerConnectivity } from '@/state/server';
import { store } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { Loader } from '@/ui/Loader';

const pause = 5000;

/** Asks the server every five seconds whether it is back, and leads to the feed once it is. */
export function ServerIsDown() {
  const { serverIsDownScreen } = useLanguage();
  const navigation = useNavigation();

  useFocusEffect(
    useCallback(() => {
      let timer: ReturnType<typeof setTimeout>;
      let isShown = true;
      const ask = async () => {
        const asked = Date.now();
        const answer = await store.dispatch(checkServerConnectivity());
        if (!isShown) return;
        if (checkServerConnectivity.fulfilled.match(answer)) navigation.navigate('Posts');
        else timer = setTimeout(ask, Math.max(0, asked + pause - Date.now()));
      };
      void ask();
      return () => {
        isShown = false;
        clearTimeout(timer);
      };
    }, [navigation]),
  );

  return (
    <View className="flex-1 bg-background">
      <Text accessibilityRole="alert" className="mt-[100px] px-8 text-center text-[20px] font-medium text-text">
        {serverIsDownScreen.serverMaintenance}
      </Text>
      <Loader isLoading />
    </View>
  );
}
