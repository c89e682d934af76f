import { installViews } from './app/views.ts';
import { CreateRoleUI } from './net/CreateRoleUI.ts';
import { GameTipUI } from './ui/common/GameTipUI.ts';
import { MiracleToastUI } from './ui/common/MiracleToastUI.ts';

/** All other pages: their code comes while the player still looks at the first one. */
installViews({ CreateRoleUI, GameTipUI, MiracleToastUI });
