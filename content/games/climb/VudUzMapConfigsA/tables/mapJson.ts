import { mapTable } from '@content/games/climb/mountain/map';

export default { mapJson: mapTable };
