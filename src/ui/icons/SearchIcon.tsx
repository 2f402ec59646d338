import { VectorShape } from '@/platform/pictures/VectorShape';
import { iconOutlines } from './iconOutlines';

export const SearchIcon = () => <VectorShape outline={iconOutlines.magnify} area="3 3 17.5 17.5" width={17} height={18} color="#707486" />;
