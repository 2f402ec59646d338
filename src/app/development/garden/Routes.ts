import type { BackRoute, Inner } from '@/navigation/Routes';

// Only for the kit: a capability's own places stand in src/navigation/Routes.ts.
declare module '@/navigation/Routes' {
  interface Routes {
    Kit: undefined;
    Trees: Inner<{ Trees: undefined; Tree: { name: string; backRoute?: BackRoute } }> | undefined;
    Garden: Inner<{ Pond: undefined; BedStack: Inner<{ Beds: undefined; Bed: { name: string } }> | undefined; Meadow: undefined; Hedge: undefined; Greenhouse: undefined }> | undefined;
  }
}
