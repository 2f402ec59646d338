import { test as base } from '@playwright/test';
import { DemoAssociation } from './DemoAssociation';

interface OfTheWorker {
  /** The exported page that the association serves. */
  folder: string;
  association: DemoAssociation;
}

/** Each worker has a demo association of its own, each test its fresh data. */
export const demoTest = base.extend<{ demo: DemoAssociation }, OfTheWorker>({
  folder: ['dist/web', { scope: 'worker', option: true }],
  association: [
    async ({ folder }, provide) => {
      const association = await DemoAssociation.start(folder);
      await provide(association);
      await association.stop();
    },
    { scope: 'worker' },
  ],
  demo: async ({ association }, provide) => {
    await association.reset();
    await provide(association);
  },
});
