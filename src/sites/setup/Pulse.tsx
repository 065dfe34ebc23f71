import './Pulse.css';

/** A collector is there and waits. */
export const Pulse = () => <span className="tvx-setup-pulse" />;
