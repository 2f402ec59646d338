/*
 * Lists fixed tree names; a press opens the Tree screen in the Trees stack with the name as its
 * parameter.
 */
import { ScrollView, Text } from 'react-native';
import { navigationService } from '@/navigation/navigationService';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { Touchable } from '@/ui/press/Touchable';

/**
 * Each name is also the React key of its row, so it may stand here only once.
 */
const trees = ['Ahorn', 'Birke', 'Eiche', 'Linde', 'Ulme'];

export const TreesScreen = () => (
  <Layout headerComponent={<HeaderBar title="Bäume" />}>
    <ScrollView contentContainerClassName="p-4" keyboardShouldPersistTaps="handled">
      {trees.map((name) => (
        <Touchable key={name} hasText onPress={() => navigationService.navigate('Trees', { screen: 'Tree', params: { name } })}>
          <Text className="font-regular text-base text-text">{name}</Text>
        </Touchable>
      ))}
    </ScrollView>
  </Layout>
);
