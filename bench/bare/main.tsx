/*
 * Registers the smallest app that still has a native stack with two screens, and serves as the
 * measure that the start bench divides the real app's costs by. One press leads from the first
 * screen to the second, and another leads back.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { ok } from 'neverthrow';
import { ActivityIndicator, Pressable, Text, View } from 'react-native';
import { of } from 'rxjs';

type Screens = { splash: undefined; second: undefined };

const Stack = createNativeStackNavigator<Screens>();

// Mentioned, so that they are part of it as they are of the app.
const libraries = [of(1), ok(1)].length;

function Splash({ navigation }: NativeStackScreenProps<Screens, 'splash'>) {
  // The text reads "Bare 2". Drawing the count gives the two library calls a visible use.
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <Text>Bare {libraries}</Text>
      <ActivityIndicator />
      <Pressable onPress={() => navigation.navigate('second')} testID="open">
        <Text>Open</Text>
      </Pressable>
    </View>
  );
}

/**
 * The stack keeps `splash` beneath this screen, so `goBack` has a place to return to.
 */
function Second({ navigation }: NativeStackScreenProps<Screens, 'second'>) {
  return (
    <Pressable style={{ flex: 1 }} onPress={() => navigation.goBack()} testID="second">
      <Text>Second</Text>
    </Pressable>
  );
}

// No initial route is named, so the stack opens on the screen listed first, `splash`.
registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="splash" component={Splash} />
      <Stack.Screen name="second" component={Second} />
    </Stack.Navigator>
  </NavigationContainer>
));
