import type { PlanProduct } from './records';

const described = (text: string) =>
  `<h3>${text}</h3><p>It is there from the first day, on every phone that you use.</p><p><a href="https://pages.standin.test/rights">Read more</a></p>`;

const right = (rightsType: string, rightsName: string, descr = described(rightsName)) => ({
  rightsType,
  rightsId: rightsType,
  rightsName,
  descr,
});

/** Those of snapshots bring their pictures along. */
const snapshotRight = (rightsType: string, rightsName: string, picture: string) => ({
  ...right(rightsType, rightsName),
  imgUrl: `https://pictures.standin.test/right-${picture}.png`,
});

const recordings = (recordSaveDays: number) => ({
  ...right('storageStrategy', 'Cloud recordings'),
  recordSaveDays,
});

const sharing = (shareNum: number) => ({
  ...right('deviceShareStrategy', 'Sharing with more people'),
  shareNum,
});

const snapshots = (imgSaveDays: number) => ({
  ...snapshotRight('glintraCloudImg', 'Snapshots in the cloud', 'storage'),
  imgSaveDays,
});

const rights: Record<PlanProduct, Record<string, ReturnType<typeof right>[]>> = {
  protect: {
    Entry: [recordings(3)],
    Basic: [
      recordings(7),
      right('humanAlarmStrategy', 'AI detection'),
      sharing(10),
      right('inspection', 'Daily look at the health of your camera', ''),
    ],
    Plus: [
      recordings(30),
      right(
        'humanAlarmStrategy',
        'AI detection',
        `${described('People, pets, vehicles and packages')}<img src="https://pictures.standin.test/preview.png">${'<p>Each alarm says who or what was there.</p>'.repeat(30)}`,
      ),
      sharing(20),
      right('localRecordDownload', 'Recordings of the SD card on your phone, wherever you are'),
      // A page of the cloud's may hold what must not run.
      right(
        'securityReportStrategy',
        'Security report',
        `${described('Security report')}<script>document.body.textContent = 'Hijacked'</script>`,
      ),
      right('inspection', 'Daily look at the health of your camera', ''),
    ],
  },
  glintra: {
    Basic: [snapshots(7)],
    Plus: [snapshots(30), snapshotRight('recognizeImg', 'AI tags', 'ai')],
  },
};

export const rightsOf = (level: string, product: PlanProduct) => rights[product][level] ?? [];
