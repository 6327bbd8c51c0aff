export { Emitter } from '@/base/emitter';

export { ASStore, useASStoredState } from './ASStore';
export { Button } from './Button';
export { DevTreeView } from './DevTreeView';
export { addDevToolEnableListener, setEnableDevTool } from './enable';
export { newId } from './newId';
export { ResizeableView } from './ResizeableView';
export { Segment } from './Segment';
export { useNavigationContainer as setNavigationContainer } from './ToolContext';
export { TransformerButton } from './TransformerButton';

export { default } from './DevTool';
