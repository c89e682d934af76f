import type { Feature } from './app/startUp.ts';
import { LevelProxy, registerLevelCommand } from './campaign/LevelProxy.ts';
import { registerRestaurantCommand, RestaurantProxy } from './gatherings/RestaurantProxy.ts';
import { GuestProxy, registerGuestCommand } from './heroes/GuestProxy.ts';
import { GuideProxy } from './home/guide/GuideProxy.ts';
import { HomeProxy, registerHomeCommand } from './home/HomeProxy.ts';
import { MainTaskProxy, registerMainTaskCommand } from './home/MainTaskProxy.ts';
import { PropProxy, registerPropCommand } from './items/PropProxy.ts';
import { CreateRoleProxy, registerCreateRoleCommand } from './net/CreateRoleProxy.ts';
import { GameProxy, registerGameCommand } from './net/GameProxy.ts';
import { NetProxy, registerNetCommand } from './net/NetProxy.ts';
import { PaymentProxy, registerPaymentCommand } from './net/PaymentProxy.ts';
import { registerServerCommand, ServerProxy } from './net/ServerProxy.ts';
import { registerShareCommand, ShareProxy } from './net/ShareProxy.ts';
import { registerShellCommand, ShellProxy } from './net/ShellProxy.ts';

/** Every feature of the game, in the order in which they start. */
export const features: readonly Feature[] = [
  { register: registerNetCommand, proxy: NetProxy },
  { register: registerGameCommand, proxy: GameProxy },
  { register: registerServerCommand, proxy: ServerProxy, stays: true },
  { register: registerCreateRoleCommand, proxy: CreateRoleProxy },
  { register: registerHomeCommand, proxy: HomeProxy },
  { register: registerGuestCommand, proxy: GuestProxy },
  { register: registerMainTaskCommand, proxy: MainTaskProxy },
  { register: registerPropCommand, proxy: PropProxy },
  { register: () => {}, proxy: GuideProxy },
  { register: registerLevelCommand, proxy: LevelProxy },
  { register: registerRestaurantCommand, proxy: RestaurantProxy },
  { register: registerShellCommand, proxy: ShellProxy },
  { register: registerPaymentCommand, proxy: PaymentProxy },
  { register: registerShareCommand, proxy: ShareProxy },
];
