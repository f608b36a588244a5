namespace Cangming.World;

/// <summary>What an actor is about: its state of work and the one behaviour that runs.</summary>
partial class GSActor
{
    /// <summary>Something that an actor does over several periods.</summary>
    public interface IBehaviour
    {
        /// <summary>Starts, also after a load; false refuses.</summary>
        bool OnBegin(GSActor actor);

        /// <summary>One period; true when it is finished.</summary>
        bool OnUpdate(GSActor actor);

        void OnEnd(GSActor actor);

        void OnLoad(IReadableBuffer br);

        void OnSave(IWritableBuffer bw);

        /// <summary>Tells the window about it.</summary>
        void PushBehaviourData(GSActor actor);

        void Recycle();
    }

    public IBehaviour? mBehaviour { get; private set; }

    public void SetState(int newState) => throw new NotImplementedException();
    public void StartBehaviour(IBehaviour? bev) => throw new NotImplementedException();
    public void TryPushInitBehaviourData() => throw new NotImplementedException();
    public void StartMoveBehaviour(int targetX, int targetY, string moveInfo, int duration = -1) => throw new NotImplementedException();
    public GSIsland? GetMoveBackToIsland() => throw new NotImplementedException();
    public bool StartMoveBackToIsland(string moveInfo) => throw new NotImplementedException();
    public void DispatchToIsland(int targetIslandId) => throw new NotImplementedException();
    public void DispatchToIsland(GSIsland target) => throw new NotImplementedException();
    public void PushStartMoveEvent(int targetX, int targetY, int actionId, int duration, string moveInfo) => throw new NotImplementedException();
    public void PushStopMoveEvent(int actionId) => throw new NotImplementedException();
}
