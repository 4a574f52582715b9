/*
 * Lists the Romanian wording of the panel's own texts, in a constant object typed from the English
 * table. A text is found by its key, and the names in double braces mark where a value goes, so
 * both stay exactly as in English. Nothing here depends on the order of the entries; the groups
 * are for the reader. Requests use the polite plural, as in "Copiați" and "Încercați", also on the
 * short labels.
 */
import type { Translation } from '../translation';
import type { en } from './en';

/**
 * The hours left manage with one string because its verb speaks of the part, not of the hours: 1
 * gives "Mai ține aproximativ 1 h" and 30 gives "Mai ține aproximativ 30 h". The short h matters,
 * since the full word would change with the number: 1 oră, 5 ore, 30 de ore. The tips can write
 * "180 de ore" in full because their number is fixed; a new limit there may need other grammar
 * too.
 */
export const ro: Translation<typeof en> = {
  // Controls
  'panel:settings': 'Setări',
  'panel:offline': 'DECONECTAT',
  'panel:offlineSince': 'Deconectat de la {{time}}',
  'panel:newVersion': 'NOU',
  'panel:copy': 'Copiați',
  'panel:updateFailedTip': 'Asigurați-vă că dispozitivul este pornit și se află aproape de rețeaua Wi-Fi.',
  'panel:resetBegun': 'Dispozitivul se resetează. Va fi deconectat câteva minute.',
  'panel:wifi': 'Wi-Fi',
  'panel:battery': 'Baterie',
  'panel:charging': 'Se încarcă',
  'panel:hasPassword': 'Cu parolă',
  'panel:wifiName': 'Numele rețelei',
  'panel:passwordNotKept':
    'Rețeaua este deja configurată pe dispozitiv. Parola nu a putut fi păstrată pe acest telefon.',
  'panel:noRights': 'Fără permisiuni',
  'panel:seconds': '{{seconds}} s',
  'panel:minutes': '{{minutes}} min',
  'panel:hours': '{{hours}} h',
  'panel:hoursAndMinutes': '{{hours}} h {{minutes}} min',
  'panel:memoryCard': 'Card SD',
  'panel:unread': 'Necitite',
  'panel:waiting': 'În așteptare',
  'component:brightness': 'Nivelul sunetului',

  // Time zone and date format
  'time:more': 'Mai multe',
  'time:timeZone': 'Fus orar',
  'time:dateFormat': 'Formatul datei',
  'time:dateFormatTip': 'Formatul datei schimbă doar orele din vizualizarea în direct și din înregistrări.',

  // Robot vacuums
  'robot:forward': 'Înainte',
  'robot:left': 'La stânga',
  'robot:right': 'La dreapta',

  // The voice of a device
  'voice:language': 'Limbă',
  'voice:late': 'Dispozitivul nu a încărcat încă această limbă. Încercați din nou mai târziu.',

  // Wearing parts of a robot vacuum
  'consumables:title': 'Piese de uzură',
  'consumables:edgeBrush': 'Perie laterală',
  'consumables:rollerBrush': 'Perie rotativă',
  'consumables:filterElement': 'Filtru',
  'consumables:edgeBrushTip':
    'Peria laterală mătură murdăria din colțuri spre peria rotativă. Se uzează cu timpul și curăță mai slab. Înlocuiți-o după 180 de ore de lucru sau mai devreme.',
  'consumables:rollerBrushTip':
    'Peria rotativă adună murdăria de pe podea. Se uzează cu timpul și curăță mai slab. Înlocuiți-o după 300 de ore de lucru sau mai devreme.',
  'consumables:filterElementTip':
    'Filtrul reține praful. Se înfundă cu timpul, iar robotul curăță atunci mai slab. Înlocuiți-l după 180 de ore de lucru sau mai devreme.',
  'consumables:remaining': 'Rămas: {{percent}}%',
  'consumables:hoursLeft': 'Mai ține aproximativ {{hours}} h',
  'consumables:replaced': 'Am înlocuit piesa',
  'consumables:resetTip': 'Începeți din nou numărătoarea pentru această piesă?',
  'consumables:reset': 'Resetați',
};
