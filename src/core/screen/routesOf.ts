import { type ParamListBase, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useMemo } from 'react';
import { serviceConfig } from '../shell/serviceConfig';

/**
 * The ways between screens, and what each screen is told when it opens, as the compiler knows them. Screens that serve
 * several modules name their routes by what they are for; `names` then says what the running module calls them.
 */
export function routesOf<Routes extends ParamListBase>(names?: () => Names<Routes>) {
  return {
    useNavigation() {
      const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
      return useMemo(
        () => movesOf(navigation, names?.()),
        [navigation, names],
      ) as StackNavigationProp<Routes>;
    },

    useParams: <Name extends keyof Routes>() =>
      useRoute<RouteProp<Routes, Name>>().params as NonNullable<Routes[Name]>,
  };
}

/** A module may be without some of them. */
type Names<Routes> = { readonly [Name in keyof Routes]?: string };

type Move = (name: string, params?: object, ...rest: unknown[]) => void;

function movesOf(navigation: StackNavigationProp<ParamListBase>, names?: Names<ParamListBase>) {
  const moves = (['navigate', 'push', 'replace', 'popTo'] as const).map((move) => {
    const go = navigation[move] as Move;
    return [
      move,
      (name: string, params?: object, ...rest: unknown[]) =>
        go(names?.[name] ?? name, ownParams(params), ...rest),
    ];
  });
  return { ...navigation, ...Object.fromEntries(moves) };
}

/**
 * A route finds in its parameters what the module was opened with. One for another device takes nothing of that but
 * where the user came from.
 */
function ownParams(params?: object) {
  const { deviceId, enter_from, ...ofDevice } = serviceConfig.launch as Record<string, unknown>;
  const isForOther = deviceId && params && 'deviceId' in params && params.deviceId !== deviceId;
  if (!isForOther) return params;
  const nothing = Object.fromEntries(Object.keys(ofDevice).map((name) => [name, undefined]));
  return { ...nothing, ...params };
}
