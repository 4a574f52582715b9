import { Post } from '../../core/cloud/servicePost';
import { renewTexts, switchLanguage, type Texts } from '../../core/language/texts';
import { sendLanguageDownLoad, sendLanguageDownLoadFail } from '../../core/reports/analytics';
import { keptAnswers } from '../../core/shell/keptAnswers';
import { serviceConfig } from '../../core/shell/serviceConfig';
import type { StartStep } from '../../core/shell/start';
import { withTimeLimit } from '../../core/shell/withTimeLimit';
import { toast } from '../../core/ui/toast';
import { showDialog } from '../../service/components/showDialog';
import { t } from './texts';

const folder = 'saas/user/iot/multiLanguageFile';

/** Where the cloud keeps texts that are newer than the built-in ones. New texts are a new file. */
const files: Record<string, string> = {
  th_TH: `${folder}/glintra-oversea-tq_1697767643718_8698_0.json`,
  vi_VN: `${folder}/glintra-oversea-tq_1697767643718_8698_1.json`,
  zh_CN: `${folder}/glintra-oversea-tq_1697767643718_8698_2.json`,
};

const timeLimit = 10_000;

interface Kept {
  downPath: string;
  translation: Texts;
}

/** Speaks the host's language, in the newest words where the module may fetch them. */
export function speakNewestTexts({ downloads }: { downloads: boolean }): StartStep {
  return {
    firstScreen: 'needs',
    async run() {
      const code = await switchLanguage(serviceConfig.language);
      if (downloads && code && files[code]) await renew(code);
    },
  };
}

/** What the phone has kept is used at once. What it must fetch replaces the built-in texts when it is there. */
async function renew(code: string) {
  const kept = await keptAnswers.recall<Kept>(keyOf(code)).catch(() => null);
  if (kept?.downPath === files[code] && isTable(kept.translation)) renewTexts(kept.translation);
  else download(code);
}

async function download(code: string) {
  const spinner = toast.loading('');
  try {
    await fetchTexts(code, files[code]);
  } catch (failure) {
    sendLanguageDownLoadFail({ message: reasonOf(failure) });
    showDialog({
      title: t('component:notice'),
      content: t('common_language_switch_fail_popup'),
      cancelText: t('button.cancel'),
      confirmText: t('common_retry'),
      cancelId: 'GlintraGlobal_languageError_skipbuy_ff7721',
      confirmId: 'GlintraGlobal__languageError_retry_e314be',
      onConfirm: () => download(code),
    });
  } finally {
    toast.remove(spinner);
  }
}

async function fetchTexts(code: string, downPath: string) {
  const times = [Date.now()];
  const lap = () => times.push(Date.now());
  const { item = [] } = await Post<{ item?: { downloadUrl?: string }[] }>('cloud.file.GetFileDownloadPath', {
    item: [{ path: downPath, businessType: 'multiLanguageFile', expireTime: 0 }],
  });
  const address = item[0]?.downloadUrl;
  if (!address) return;
  lap();
  const file = await withTimeLimit(timeLimit, fileAt(address), () => {
    throw 'downLoad timeout';
  });
  if (file === undefined) return;
  lap();
  if (!isTable(file)) throw new Error('The file holds no texts');
  await keptAnswers.keep(keyOf(code), { downPath, translation: file } satisfies Kept);
  lap();
  renewTexts(file);
  lap();
  const [v_pathRequest_time, v_downLoad_time, v_readFile_time, v_reload_time] = times
    .slice(1)
    .map((time, index) => time - times[index]);
  sendLanguageDownLoad({
    v_pathRequest_time,
    v_downLoad_time,
    v_readFile_time,
    v_reload_time,
    v_complete_time: Date.now() - times[0],
  });
}

async function fileAt(address: string): Promise<unknown> {
  const response = await fetch(address);
  return response.status === 200 ? response.json() : undefined;
}

/** A page of an overloaded server is no table of texts, even where it can be read. */
function isTable(file: unknown): file is Texts {
  const values = Object.values(Object(file));
  return !Array.isArray(file) && values.length > 0 && values.every((text) => typeof text === 'string');
}

const keyOf = (code: string) => `languageCache/glintraStrategy_${code}.json`;

const reasonOf = (failure: unknown) =>
  failure instanceof Error ? `${failure.name}: ${failure.message}` : String(Object(failure).msg ?? failure);
