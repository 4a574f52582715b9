import type { Ability } from './template';

/** How a widget stands with its user: only a free one can be used. */
export type Standing = 'free' | 'hidden' | 'forbidden' | 'grey';

interface Section {
  identifier: string;
  /** How it looks to those who may not use it. */
  unauthorizedDisplay?: number;
  sectionProperties?: { identifier: string; permission?: string }[];
}

/** What the owner of a device can share of it, and what of that the user has. */
export interface Permissions {
  /** "all" is every right. */
  sharedCategories?: string[];
  permissionGroups?: { permissionCategories?: { identifier: string; permissionSections?: Section[] }[] }[];
}

const looks: Record<number, Standing | undefined> = { 0: 'forbidden', 1: 'grey', 2: 'hidden' };

/** What a user may do with a widget that stands under these sections of a device's rights. */
export function standingOf(
  sections: string[] | undefined,
  ability: Ability | undefined,
  { permissions, isGuest }: { permissions?: Permissions; isGuest: boolean },
): Standing {
  if (!sections?.length) return 'free';
  if (!permissions?.sharedCategories) return isGuest ? 'grey' : 'free';
  const { sharedCategories, permissionGroups = [] } = permissions;
  if (sharedCategories.includes('all')) return 'free';

  const concerned = (permissionGroups[0]?.permissionCategories ?? []).flatMap(
    ({ identifier, permissionSections = [] }) =>
      permissionSections
        .filter((section) => sections.includes(section.identifier))
        .map((section) => ({ ...section, isGiven: sharedCategories.includes(identifier) })),
  );
  const given = concerned.filter(({ isGiven }) => isGiven);
  if (given.length > 0) {
    const rights = given
      .flatMap(({ sectionProperties = [] }) => sectionProperties)
      .filter(({ identifier }) => identifier === ability?.value);
    const mayRead = rights.some(({ permission }) => permission !== 'w');
    const mayWrite = rights.some(({ permission }) => permission !== 'r');
    // Without a word about it, all is allowed.
    if (mayRead === mayWrite) return 'free';
    return mayRead ? 'grey' : 'forbidden';
  }
  const shown = concerned.map(({ unauthorizedDisplay = -1 }) => looks[unauthorizedDisplay]);
  return (['hidden', 'forbidden', 'grey'] as const).find((standing) => shown.includes(standing)) ?? 'free';
}
