import { useState } from 'react';
import { useLoad } from '../../core/screen/useLoad';
import { homesApi } from './homesApi';
import { most } from './rooms/limits';

interface NewRoom {
  id: string;
  name: string;
  ticked: boolean;
}

/** The rooms that a new home can begin with: those that the user thinks of, then those that the cloud does. */
export function useNewRooms() {
  const usual = useLoad(() => homesApi.getRoomNames('createFamily'), { once: true });
  const [own, setOwn] = useState<string[]>([]);
  const [ticked, setTicked] = useState<string[]>([]);

  const withId = (names: string[], whose: string) =>
    names.map((name, index) => ({ id: `${whose} ${index}`, name }));
  const rooms: NewRoom[] = [...withId(own, 'own').reverse(), ...withId(usual.answer ?? [], 'usual')].map(
    (room) => ({ ...room, ticked: ticked.includes(room.id) }),
  );

  const isFull = ticked.length >= most.rooms;
  return {
    rooms,
    /** The names under which they are created. */
    chosen: rooms.filter((room) => room.ticked).map(({ name }) => name),
    isFull,
    hasOwn: own.length > 0,
    toggle: ({ id }: NewRoom) =>
      setTicked(ticked.includes(id) ? ticked.filter((other) => other !== id) : [...ticked, id]),
    /** Who thinks of a room wants it, so it is ticked as long as there is a place for it. */
    add(name: string) {
      setOwn([...own, name]);
      if (!isFull) setTicked([...ticked, `own ${own.length}`]);
    },
    usual,
  };
}

export type NewRoomChoice = ReturnType<typeof useNewRooms>;
