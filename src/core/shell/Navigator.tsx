import { NavigationContainer } from '@react-navigation/native';
import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack';
import { navigation, openingRoute } from './navigation';
import { record } from './record';
import { serviceConfig } from './serviceConfig';

const Stack = createStackNavigator<Record<string, object | undefined>>();

export function Navigator() {
  const { key, routes, routeModule = key } = record();
  return (
    <NavigationContainer ref={navigation}>
      <Stack.Navigator
        initialRouteName={openingRoute()}
        screenOptions={{
          headerShown: false,
          gestureEnabled: true,
          // A browser would let a card grow with its content, past the end of the phone.
          cardStyle: { flex: 1 },
          cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
        }}
      >
        {Object.entries(routes).map(([name, { component, swipeBack }]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component}
            initialParams={{ ...serviceConfig.launch, module: routeModule }}
            options={{ gestureEnabled: swipeBack }}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
