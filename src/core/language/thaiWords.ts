/**
 * Thai has no blanks between its words, so phones part them by a dictionary. These it lacks, and a line would end within
 * them. Where the end of one looks like the beginning of others, it is parted from what follows, too.
 */
const joined: Record<string, string> = {
  คลาวด์: 'คลา\u2060วด์',
  ซิม: 'ซิ\u2060ม\u200b',
  ผลกระทบ: 'ผลก\u2060ระ\u2060ทบ',
  เราเตอร์: 'เรา\u2060เตอร์',
  แพ็กเกจ: 'แพ็ก\u2060เก\u2060จ\u200b',
  ออฟไลน์: 'ออฟ\u2060ไลน์',
  อัปเกรด: 'อัป\u2060เกรด',
  อัปโหลด: 'อัป\u2060โหลด',
  อัลกอริทึม: 'อัล\u2060กอ\u2060ริ\u2060ทึม',
  โอเพนซอร์ส: 'โอ\u2060เพน\u2060ซอร์ส',
};

const unknown = new RegExp(Object.keys(joined).join('|'), 'g');

export const keepWordsWhole = (text: string) => text.replace(unknown, (word) => joined[word]);
