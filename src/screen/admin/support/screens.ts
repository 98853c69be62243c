/*
 * Declares the help screens as navigation targets with deferred imports, so a list and its form,
 * or a form and its picker, needn't import each other directly.
 */
import { screen } from '~/kit/navigator/navigator'

export const CategoryScreen = screen(() => import('./categories/category_screen'))
export const AddCategoryHelpPostScreen = screen(() => import('./categories/add_category_screen'))

export const HelpPostScreen = screen(() => import('./help_posts/help_post_screen'))
export const AddHelpPostScreen = screen(() => import('./help_posts/add_help_post_screen'))
export const ChooseCategoryScreen = screen(() => import('./help_posts/choose_category_screen'))
