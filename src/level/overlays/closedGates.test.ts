/** What the operators of this release keep closed works when they open it. */
import { afterEach, expect, it } from 'vitest';
import { openScene } from '#engine/loader';
import { findFirst, findNode } from '#engine/node';
import { findHosts } from '#hosts/hosts';
import { open, type Play } from '#play';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { GameConfig } from '#shell/gameConfig';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
