import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

/** The least that an app of this kind can be: one screen with one thing to tap. */
function Empty() {
  const [taps, setTaps] = useState(0);
  return (
    <View>
      <Text>Empty app</Text>
      <Pressable role="button" onPress={() => setTaps(taps + 1)}>
        <Text>Taps: {taps}</Text>
      </Pressable>
    </View>
  );
}

registerRootComponent(Empty);
