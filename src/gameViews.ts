import { installViews } from './app/views.ts';
import { CreateRoleUI } from './net/CreateRoleUI.ts';

/** All other pages: their code comes while the player still looks at the first one. */
installViews({ CreateRoleUI });
