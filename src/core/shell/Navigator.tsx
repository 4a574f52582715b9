import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import { isRightToLeft } from '../language/texts';
import { useTheme } from '../ui/theme';
import { navigation, openingRoute, paramsOf } from './navigation';
import { record } from './record';

const Stack = createStackNavigator<Record<string, object | undefined>>();

export function Navigator() {
  const { routes } = record();
  const { page } = useTheme();
  return (
    <NavigationContainer ref={navigation} direction={isRightToLeft() ? 'rtl' : 'ltr'}>
      <Stack.Navigator
        initialRouteName={openingRoute()}
        screenOptions={{
          // Android has moves of its own; on some of its versions cards would be swiped down.
          ...TransitionPresets.SlideFromRightIOS,
          headerShown: false,
          // A browser would let a card grow with its content, past the end of the phone.
          cardStyle: { flex: 1, backgroundColor: page },
        }}
      >
        {Object.entries(routes).map(([name, { swipeBack = true, ...screen }]) => (
          <Stack.Screen
            key={name}
            name={name}
            {...screen}
            initialParams={paramsOf(name)}
            options={{ gestureEnabled: swipeBack }}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
