import { VectorShape } from '@/platform/pictures/VectorShape';

const page = 'M6 1.5A2.5 2.5 0 0 0 3.5 4V20A2.5 2.5 0 0 0 6 22.5H18A2.5 2.5 0 0 0 20.5 20V7.6L14.4 1.5ZM6 3H13V9H19V20A1 1 0 0 1 18 21H6A1 1 0 0 1 5 20V4A1 1 0 0 1 6 3ZM14.5 3.7L18.3 7.5H14.5Z';
const letters =
  'M6.6 11.5V18H7.9V15.9H8.6A2.2 2.2 0 0 0 8.6 11.5ZM7.9 12.7H8.5A1 1 0 0 1 8.5 14.7H7.9Z' +
  'M11.4 11.5V18H12.6A2 2 0 0 0 14.6 16V13.5A2 2 0 0 0 12.6 11.5ZM12.6 12.7A0.8 0.8 0 0 1 13.3 13.5V16A0.8 0.8 0 0 1 12.6 16.8Z' +
  'M15.4 11.5V18H16.7V15.4H18V14.2H16.7V12.7H18.3V11.5Z';

export const PdfIcon = ({ fill = '#2671D1' }: { fill?: string }) => <VectorShape outline={page + letters} width={40} height={40} color={fill} />;
