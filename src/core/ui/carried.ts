import { Animated } from 'react-native';

/** Where a row lies in its list. */
export interface Place {
  y: number;
  height: number;
}

/** Where rows of these heights lie, one under the other. */
export function placesOf(heights: readonly number[]) {
  let end = 0;
  return heights.map((height): Place => {
    end += height;
    return { y: end - height, height };
  });
}

/** A row that has been taken up, and what its way means for the others. */
export class Carried {
  to: number;
  /** How far the finger has gone, and how far the page has been taken along. */
  finger = 0;
  scrolled = 0;
  readonly shifts: Animated.Value[];

  constructor(
    readonly places: readonly Place[],
    readonly from: number,
  ) {
    this.to = from;
    this.shifts = places.map(() => new Animated.Value(0));
  }

  /** Moves the row to the finger, and the others out of its way, each once half of it is covered. */
  follow() {
    const { from, places, shifts } = this;
    const way = this.finger + this.scrolled;
    shifts[from].setValue(way);
    const top = places[from].y + way;
    const bottom = top + places[from].height;
    const before = places.filter(
      (place, index) => index !== from && middleOf(place) < (index < from ? top : bottom),
    );
    if (before.length === this.to) return;
    this.to = before.length;
    for (const [index, shift] of shifts.entries()) {
      if (index !== from) slide(shift, this.shiftOf(index)).start();
    }
  }

  /** Puts the row down in its new place. */
  settle(onEnd: () => void) {
    const { from, to, places, shifts } = this;
    const passed = from < to ? places.slice(from + 1, to + 1) : places.slice(to, from);
    const length = passed.reduce((sum, { height }) => sum + height, 0);
    slide(shifts[from], from < to ? length : -length).start(onEnd);
  }

  private shiftOf(index: number) {
    const { from, to, places } = this;
    const { height } = places[from];
    if (index > from && index <= to) return -height;
    return index < from && index >= to ? height : 0;
  }
}

const middleOf = ({ y, height }: Place) => y + height / 2;

/** On the thread of the finger, which moves its row too. */
const slide = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, { toValue, duration: 140, useNativeDriver: false });

export function moved<Row>(rows: readonly Row[], from: number, to: number) {
  const others = rows.filter((_, index) => index !== from);
  return [...others.slice(0, to), rows[from], ...others.slice(to)];
}
