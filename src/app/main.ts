import '@/platform/press/gestures';
import '../global.css';
import { startCrashReports } from '@/platform/device/crash';
import { environment } from '@/platform/environment';
import { startApp } from '@/platform/device/startApp';
import { App } from './App';
import { config } from '@/platform/config';

startApp(App);

// Runs afterwards, since it has to load a further script.
const { APP_NAME } = config;
if ((APP_NAME === 'marovintel' || APP_NAME === 'salvoquen') && environment.CRASH_REPORTS_DSN) {
  void startCrashReports(environment.CRASH_REPORTS_DSN, `${APP_NAME}@${environment.APP_VERSION}`);
}
