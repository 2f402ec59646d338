/*
 * Starts the demo from command-line options, prints its address and stops it again on SIGINT or
 * SIGTERM.
 */
import { parseArgs } from 'node:util';
import { startDemo } from './startDemo';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '4100' },
    host: { type: 'string' },
    page: { type: 'string', default: 'dist/web' },
    proxy: { type: 'string' },
  },
});

async function main() {
  const demo = await startDemo({
    port: Number(values.port),
    host: values.host,
    page: values.proxy ? { proxy: values.proxy } : { folder: values.page },
    size: process.env.DEMO_SIZE,
  });
  // The process exits only once stop has resolved, so shutting down isn't cut short halfway.
  const end = () => void demo.stop().then(() => process.exit(0));
  process.on('SIGINT', end).on('SIGTERM', end);
  console.log(demo.address);
}

main().catch((error) => {
  console.error(String(error));
  process.exit(1);
});
