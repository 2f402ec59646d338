/*
 * Holds the small pages of the garden example, which try out a swipe lock, nested navigation and
 * route parameters.
 */
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { navigationService } from '@/navigation/navigationService';
import { Checkbox } from '@/ui/fields/Checkbox';
import { useSwipeLock } from '@/ui/frame/TopTabs';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { Touchable } from '@/ui/press/Touchable';

const Words = ({ children }: { children: string }) => <Text className="p-4 font-regular text-base text-text">{children}</Text>;

export function Pond() {
  const [isDigging, setIsDigging] = useState(false);
  // The lock follows the checkbox: ticked means that the tabs can't be swiped.
  useSwipeLock(isDigging);
  return (
    <View className="p-4">
      <Checkbox label="Nicht wischen" isChecked={isDigging} setIsChecked={() => setIsDigging(!isDigging)} />
    </View>
  );
}

/**
 * The press spells out the whole path: Garden, in it the tab BedStack, and in that stack the
 * screen Bed, which receives the name.
 */
export const Beds = () => (
  <ScrollView keyboardShouldPersistTaps="handled">
    {['Bohnen', 'Kürbis', 'Mangold'].map((name) => (
      <Touchable key={name} hasText onPress={() => navigationService.navigate('Garden', { screen: 'BedStack', params: { screen: 'Bed', params: { name } } })}>
        <Words>{name}</Words>
      </Touchable>
    ))}
  </ScrollView>
);

/**
 * Relies on the name that Beds passes along: 'Kürbis' gives 'Beet: Kürbis'.
 */
export const Bed = () => <Words>{`Beet: ${useRouteParams<'Garden', 'BedStack', 'Bed'>().name}`}</Words>;

export const Meadow = () => <Words>Hier summt es.</Words>;
