import { installViews } from './app/views.ts';
import { AddLevelSuccessUI } from './home/career/AddLevelSuccessUI.ts';
import { StoryUI } from './home/story/StoryUI.ts';
import { CreateRoleUI } from './net/screens/CreateRoleUI.ts';

/** The first pages of a new player. They are loaded apart, so that he needn't wait for the code of all other pages. */
installViews({ StoryUI, CreateRoleUI, AddLevelSuccessUI });
