// Tables belong to the whole process, so tests that fill them take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
