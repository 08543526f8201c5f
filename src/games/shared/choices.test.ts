import { beforeEach, expect, it } from 'vitest';
import { engine, instantiate, type Node, part, prefab } from '@/engine';
import { UIMgr } from '@/framework';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { openScreen, startScreens } from '@/worlds/main/testing/openScreens';
import { choicePage } from '../../../content/smallgames/parts/choice';
import { giftScreen } from '../../../content/smallgames/parts/gifts';
