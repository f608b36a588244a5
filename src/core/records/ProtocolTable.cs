namespace tovu.CoreModule;

/// <summary>Stands for the list of message types where a connection asks for it.</summary>
public sealed class ProtocolTable;
