import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { ok } from 'neverthrow';
import { ActivityIndicator, Text, View } from 'react-native';
import { of } from 'rxjs';

const Stack = createNativeStackNavigator();

// Mentioned, so that they are part of it as they are of the app.
const libraries = [of(1), ok(1)].length;

function Splash() {
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <Text>Bare {libraries}</Text>
      <ActivityIndicator />
    </View>
  );
}

registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="splash" component={Splash} />
    </Stack.Navigator>
  </NavigationContainer>
));
