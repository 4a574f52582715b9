/**
 * A question of a first screen that a module's start can ask `ahead`, while that screen has yet to be drawn. The screen
 * then gets this answer by asking the same; whoever comes later asks anew.
 */
export function askedAhead<About extends unknown[], Answer>(question: (...about: About) => Promise<Answer>) {
  let early: { about: string; answer: Promise<Answer> } | undefined;

  function ask(...about: About) {
    const answer = early?.about === JSON.stringify(about) ? early.answer : question(...about);
    early = undefined;
    return answer;
  }
  ask.ahead = (...about: About) => {
    early = { about: JSON.stringify(about), answer: question(...about) };
    return early.answer;
  };
  return ask;
}
