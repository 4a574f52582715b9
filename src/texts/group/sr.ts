/*
 * Serbian wording for the device group panel, written in Latin script throughout; added texts
 * should not mix in Cyrillic.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The labels for paler and stronger are feminine to agree with "boja", the word for colour. The
 * warmth label contains the same noun, as "temperature of colour", so a change of term would touch
 * several entries.
 */
export const sr: Translation<typeof en> = {
  // Guide to the panel
  'groupControl:noActionTipTitle': 'Ne reaguju svi uređaji u grupi.',
  'groupControl:noActionTipDescription':
    'Uređaji u grupi mogu imati različite mogućnosti. Na komande reaguju samo oni koji ih podržavaju. Kako rade, proverite na samim uređajima.',
  'groupControl:offlineTipTitle': 'Mogu li da upravljam ostalim uređajima kada su neki van mreže?',
  'groupControl:offlineTipDescription':
    'Da. Uređaji koji su na mreži rade kao i pre i možete da upravljate njima.',
  'groupControl:ok': 'Razumem',
  'groupControl:help': 'Kako radi grupa',

  // Controls
  'groupControl:brightness': 'Osvetljenost',
  'groupControl:warmth': 'Temperatura boje',
  'groupControl:power': 'Napajanje',
  'groupControl:color': 'Boja',
  'groupControl:paler': 'Bleđa',
  'groupControl:stronger': 'Jača',
};
