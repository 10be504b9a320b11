import { tiroProdModule } from './markets/vn.ts';
import { mainRunner } from './start/mainRunner.ts';

mainRunner(tiroProdModule);
