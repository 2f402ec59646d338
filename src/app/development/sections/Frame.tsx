import { View } from 'react-native';
import { longWord, State } from '@/app/development/State';
import { FallbackScreen } from '@/app/FallbackScreen';
import { Initialization } from '@/app/Initialization';
import { navigationService } from '@/navigation/navigationService';
import { theme } from '@/platform/config';
import { Conditions } from '@/screens/account/Conditions';
import { RenderAttachments } from '@/ui/files/RenderAttachments';
import { BackButton } from '@/ui/frame/BackButton';
import { failure } from '@/ui/frame/failure';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Button } from '@/ui/press/Button';
import { IconButton } from '@/ui/press/IconButton';

export const Frame = () => (
  <>
    <State name="HeaderBar">
      <View className="-mx-4 gap-2">
        <HeaderBar title="Neuigkeiten" />
        <HeaderBar title="Veranstaltungskalender" addIcon />
        <HeaderBar searchBar />
        <HeaderBar title="Dokumente" uploadMedia="kit/documents" />
        <RenderAttachments owner="kit/documents" viewType="row" />
      </View>
    </State>
    <State name="BackButton">
      <View className="-mx-4 gap-2">
        <BackButton title="Wandern im Harz" />
        <BackButton title={longWord} rightBlock={<IconButton icon="dots-horizontal" label="Mehr" color={theme.BUTTON_ICON} />} />
      </View>
    </State>
    <State name="Inner screens, opened from outside">
      <Button variant="filled" label="Linde" onPress={() => navigationService.navigate('Trees', { screen: 'Tree', params: { name: 'Linde', backRoute: navigationService.here() } })} />
      <Button variant="filled" label="Kürbis" onPress={() => navigationService.navigate('Garden', { screen: 'BedStack', params: { screen: 'Bed', params: { name: 'Kürbis' } } })} />
    </State>
    <State name="A row, dialog or screen that can't be drawn">{failure(() => {})}</State>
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
