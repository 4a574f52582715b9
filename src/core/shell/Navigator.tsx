import { NavigationContainer } from '@react-navigation/native';
import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack';
import { record } from './record';

const Stack = createStackNavigator<Record<string, object | undefined>>();

let firstRoute: string | undefined;

/** Names the route that the navigator opens first; set when the host asks for an entry. */
export function openAt(route: string) {
  firstRoute = route;
}

export function Navigator() {
  const { key, routes } = record();
  return (
    <NavigationContainer>
      <Stack.Navigator
        initialRouteName={firstRoute}
        screenOptions={{
          headerShown: false,
          gestureEnabled: true,
          cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
        }}
      >
        {Object.entries(routes).map(([name, { component, swipeBack }]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component}
            initialParams={{ module: key }}
            options={{ gestureEnabled: swipeBack }}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
