import { View } from 'react-native';
import { getConfig } from '@/app/config';
import { BackButton } from '@/ui/BackButton';
import { Conditions } from '@/ui/Conditions';
import { HeaderBar } from '@/ui/HeaderBar';
import { IconButton } from '@/ui/IconButton';
import { FallbackScreen } from '../../FallbackScreen';
import { Initialization } from '../../Initialization';
import { longWord, State } from '../State';

const { theme } = getConfig();

export const Frame = () => (
  <>
    <State name="HeaderBar">
      <View className="-mx-4 gap-2">
        <HeaderBar title="Neuigkeiten" />
        <HeaderBar title="Veranstaltungskalender" addIcon />
        <HeaderBar searchBar />
      </View>
    </State>
    <State name="BackButton">
      <View className="-mx-4 gap-2">
        <BackButton title="Wandern im Harz" />
        <BackButton title={longWord} rightBlock={<IconButton icon="dots-vertical" label="Mehr" color={theme.BUTTON_ICON} />} />
      </View>
    </State>
    <State name="Start and failure">
      <View className="-mx-4 h-[600px]">
        <Initialization />
      </View>
      <View className="-mx-4 h-[600px]">
        <FallbackScreen />
      </View>
    </State>
    <State name="Conditions: signUp, resetPassword, otherInfo, info&email">
      <Conditions type="signUp" />
      <Conditions type="resetPassword" />
      <Conditions type="otherInfo" />
      <Conditions type="info&email" />
    </State>
  </>
);
