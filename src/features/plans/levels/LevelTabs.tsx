import { Tabs } from '../../../core/ui/Tabs';
import { product } from '../product';

/** Leads from one level of plans to the next. */
export function LevelTabs({
  levels,
  chosen,
  onChoose,
  idFor,
}: {
  levels: readonly string[];
  chosen: string;
  onChoose: (level: string) => void;
  idFor: (level: string) => string | undefined;
}) {
  return (
    <Tabs
      tabs={Object.fromEntries(levels.map((level) => [level, product().levelName(level)]))}
      chosen={chosen}
      onChoose={onChoose}
      elementId={idFor}
      color={product().paintOf(chosen).goodsSelect}
    />
  );
}
