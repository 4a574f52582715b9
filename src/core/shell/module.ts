import { AppRegistry } from 'react-native';
import { createTexts } from '../language/texts';
import { resetKeptAnswers } from './keptAnswers';
import { ModuleRoot } from './ModuleRoot';
import { openAt } from './navigation';
import { resetNotices } from './pushCenter';
import { type ModuleRecord, setRecord } from './record';
import { resetServiceConfig } from './serviceConfig';
import { createStore } from './store';

/**
 * Makes a module out of its record: all that it keeps once (store, texts, notices, route), and its entries at the
 * host. A container does this once; a test does it afresh.
 */
export function defineModule(record: ModuleRecord) {
  setRecord(record);
  resetKeptAnswers();
  createStore(record.keeps);
  createTexts(record.texts);
  resetNotices();
  resetServiceConfig();
  const starts = Object.entries(record.entries).map(([entry, route]) => {
    const start = () => {
      openAt(route, record.entryParams?.[entry]);
      return ModuleRoot;
    };
    AppRegistry.registerComponent(entry, start);
    return [entry, start] as const;
  });
  return Object.fromEntries(starts);
}
