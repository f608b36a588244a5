namespace Cangming.World;

/// <summary>What an actor is about: its state of work, and the one behaviour that runs.</summary>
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

    /// <summary>Work at a place of rebirth leaves the state as it is.</summary>
    public void SetState(int newState)
    {
        if (newState == GSConstants.EAST_BuildWorkReborn || newState == state)
        {
            return;
        }

        state = newState;
        if (syncData != null)
        {
            syncData.state = newState;
            SendSyncActorData();
        }
    }

    /// <summary>Ends what runs, and starts this if it is willing.</summary>
    public void StartBehaviour(IBehaviour? bev)
    {
        if (bev == mBehaviour)
        {
            return;
        }

        EndBehaviour();
        if (bev == null)
        {
            return;
        }

        if (IsDead || !bev.OnBegin(this))
        {
            bev.Recycle();
            return;
        }

        SetState(GSConstants.EAST_Dispatch);
        mBehaviour = bev;
    }

    public void TryPushInitBehaviourData() => mBehaviour?.PushBehaviourData(this);

    private void UpdateBehaviour()
    {
        if (mBehaviour?.OnUpdate(this) == true)
        {
            EndBehaviour();
        }
    }

    private void EndBehaviour()
    {
        if (mBehaviour is { } running)
        {
            mBehaviour = null;
            running.OnEnd(this);
            running.Recycle();
        }
    }
}
