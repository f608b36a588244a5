namespace Cangming.Engine.Platform;

public enum WebResult
{
    InProgress,
    Success,

    /// <summary>The service was not reached, or the answer broke off.</summary>
    ConnectionError,

    /// <summary>The service answered with an error.</summary>
    ProtocolError,

    /// <summary>The answer arrived and could not be kept.</summary>
    DataProcessingError,
}
